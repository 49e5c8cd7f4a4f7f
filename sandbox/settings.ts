/** Remote configuration: every value is text, as the service keeps it. */
export const settings: Record<string, string> = {};
