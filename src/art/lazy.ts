import { type Drawing, engine, type Picture } from '#engine';
import { document } from './svg';

/**
 * A feature's own pictures, one function for each: `art.hall()`, `art.banner(3)`. Their code is loaded with the screens
 * that import them. A file at `folder/hall` or `folder/banner_3` wins over the drawing.
 */
export function pictures<Table extends Record<string, (...values: never[]) => Drawing>>(folder: string, table: Table) {
  const entries = Object.entries(table).map(([name, draw]) => [
    name,
    (...values: never[]) => engine.assets.picture([`${folder}/${name}`, ...values].join('_'), () => draw(...values)),
  ]);
  return Object.fromEntries(entries) as { [Name in keyof Table]: (...values: Parameters<Table[Name]>) => Picture };
}

/** A drawing of a known size whose code is loaded when it is first shown: for paths that any screen may ask for. */
export const lazily = (width: number, height: number, draw: () => Promise<Drawing>): Drawing => ({
  ...document(width, height, ''),
  later: async () => (await draw()).svg,
});
