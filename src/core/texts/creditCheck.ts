/** Labels for credit check results. */
export const creditFindings = {
  yes: 'Yes',
  none: 'None',
  iva: 'IVA',
  bankruptcy: 'Bankruptcy',
  both: 'Bankruptcy and IVA',
};

export type CreditFindings = typeof creditFindings;
