type Names = { firstName?: string | null; middleName?: string | null; lastName?: string | null };

/** The whole name of somebody, or "-" as long as we don't know what to call them. */
export const makeFullName = ({ firstName, middleName, lastName }: Names) =>
  firstName ? [firstName, middleName, lastName].filter(Boolean).join(' ') : '-';
