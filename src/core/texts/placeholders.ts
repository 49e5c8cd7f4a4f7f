/** Placeholders of the fields that several forms share. */
export const placeholders = {
  input: {
    typeHere: 'Type here',
  },
  select: {
    employmentBasis: 'Choose Employment basis',
    month: 'Choose month',
    year: 'Choose year',
    paymentFrequency: 'Choose payment frequency',
    choseRtrProve: 'Choose Right to Rent proof',
    status: 'Choose status',
    choseContractLength: 'Choose contract length',
  },
};
