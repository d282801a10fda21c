import { inTraditional } from '#core/text/traditional';
import type { Drawing, SkeletonData } from '#engine';
import { route } from './routes';

export { compose } from './sounds/compose';

/**
 * The picture for a path that has no file. It never fails: a path that follows no rule gets a medallion with a sign,
 * always the same. The files under `i18n/TW/` are written in traditional characters.
 */
export function draw(path: string): Drawing {
  const [, language, rest = path] = /^i18n\/(\w+)\/(.*)$/.exec(path) ?? [];
  const drawing = route(rest);
  if (language !== 'TW') return drawing;
  const { svg, later } = drawing;
  return { ...drawing, svg: inTraditional(svg), later: later && (() => later().then(inTraditional)) };
}

/** The skeleton for a path that has no file. Nothing before the login moves like that, so its code comes later. */
export async function puppet(path: string): Promise<SkeletonData> {
  return (await import('./puppets/puppet')).puppet(path);
}
