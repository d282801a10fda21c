type Members = Readonly<Record<string, string | number>>;

/** The values of an enumeration in the order of their declaration, once each: some have a second name. */
export function enumConvertList<E extends Members>(members: E, ...leaveOut: E[keyof E][]): E[keyof E][] {
  const values = Object.entries(members)
    // Numeric enumerations also have an entry for each number, with its member's name.
    .filter(([key]) => Number.isNaN(Number(key)))
    .map(([, value]) => value as E[keyof E]);
  return [...new Set(values)].filter(value => !leaveOut.includes(value));
}
