/** Assets are asked for by their paths without file endings. */
export const PathUtils = {
  realSpinePath: (path: string): string => path.replace(/\.json$/, ''),
  realImagePath: (path: string | null | undefined): string => path?.replace(/\.(png|jpg)$/, '') ?? '',
};
