const named = process.env.CHECK_FOLDERS?.split(',').filter(Boolean) ?? [];

/** Whether `npm run check` was asked for a file, by its path from the project's root. Other runs check every file. */
export const isChecked = (file: string): boolean =>
  named.length === 0 || named.some(path => file === path || file.startsWith(`${path}/`));
