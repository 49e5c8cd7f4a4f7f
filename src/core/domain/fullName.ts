type Names = { firstName?: string | null; middleName?: string | null; lastName?: string | null };

/** A person's full name, or "-" while it is unknown. */
export const makeFullName = ({ firstName, middleName, lastName }: Names) =>
  firstName ? [firstName, middleName, lastName].filter(Boolean).join(' ') : '-';
