/** Turns a table of labels by value into the options of a radio group or select, in the table's order. */
export const getRadioOptions = <Value extends string>(labels: { readonly [Key in Value]: string }) =>
  (Object.entries(labels) as [Value, string][]).map(([value, label]) => ({ label, value }));
