const named = process.env.CHECK_FOLDERS?.split(',').filter(Boolean) ?? [];

/** Whether `npm run check` was asked for a file, given from the project's root. A whole run is asked for all. */
export const isChecked = (file: string): boolean =>
  named.length === 0 || named.some(path => file === path || file.startsWith(`${path}/`));
