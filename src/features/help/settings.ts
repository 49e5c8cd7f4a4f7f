type HelpSettingEntry = { name: string; value: unknown };

/** A setting is on only if its value is exactly the text "true". Of two with one name, the later wins. */
export const formatHelpSettings = (entries?: HelpSettingEntry[]): Record<string, boolean | undefined> =>
  Array.isArray(entries) ? Object.fromEntries(entries.map(({ name, value }) => [name, value === 'true'])) : {};
