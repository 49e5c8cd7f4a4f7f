type Part =
  | 'flat'
  | 'houseNumber'
  | 'houseName'
  | 'street'
  | 'line1'
  | 'line2'
  | 'line3'
  | 'district'
  | 'town'
  | 'postCode'
  | 'countryCode';
type Parts = { [Name in Part]?: string | null };

/** Formats an address on one line, skipping missing parts. */
export const addressToString = (
  address: Parts,
  parts: readonly Part[] = ['line1', 'line2', 'line3', 'town', 'postCode', 'countryCode'],
) => {
  const present = parts.map((part) => address[part]).filter(Boolean);
  return present.join(', ').trim().replace(/,$/, '');
};

/** The same without the composed lines. The country comes last, or before the postcode. */
export const shortAddressToString = (address: Parts, isCountryLast = false) =>
  addressToString(address, [
    'flat',
    'houseNumber',
    'houseName',
    'street',
    'district',
    'town',
    ...(isCountryLast ? (['postCode', 'countryCode'] as const) : (['countryCode', 'postCode'] as const)),
  ]);
