type Fields = Record<string, unknown>;

const hasFields = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const isId = (name: string) => /^-?\d/.test(name);

/**
 * Gives a stored value the named fields that only the first value has, at any depth. Lists and entries by id stay as
 * they are: what is missing there was used up.
 */
export function addMissingFields(stored: unknown, first: unknown): void {
  if (!hasFields(stored) || !hasFields(first)) return;
  for (const [name, value] of Object.entries(first)) {
    if (Object.hasOwn(stored, name)) addMissingFields(stored[name], value);
    else if (!isId(name)) stored[name] = value;
  }
}
