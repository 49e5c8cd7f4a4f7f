/** What a credit check found, in a word. */
export const creditFindings = {
  yes: 'Yes',
  none: 'None',
  iva: 'IVA',
  bankruptcy: 'Bankruptcy',
  both: 'Bankruptcy and IVA',
};

export type CreditFindings = typeof creditFindings;
