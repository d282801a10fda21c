import type { Drawing } from '#engine';
import { route } from './routes';
import { inTraditional } from './traditional';

export { itemPicture } from './icons/itemKinds';
export { personId } from './people/person';
export { puppet } from './puppets/puppet';
export { compose } from './sounds/compose';

/**
 * The picture for a path that has no file. It never fails: a path that follows no rule gets a medallion with a sign,
 * always the same. The files under `i18n/TW/` are written in traditional characters.
 */
export function draw(path: string): Drawing {
  const [, language, rest = path] = /^i18n\/(\w+)\/(.*)$/.exec(path) ?? [];
  const drawing = route(rest);
  return language === 'TW' ? { ...drawing, svg: inTraditional(drawing.svg) } : drawing;
}
