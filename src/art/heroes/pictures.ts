import type { Drawing } from '#engine';
import { document, linear, path } from '../svg';
import { wash } from '../wash';
import type { Hero, LimbName } from './Hero';
import { wholeHero } from './illustration';

const below: readonly LimbName[] = ['hindLeg', 'frontLeg', 'skirt'];

/** The head on the ground of its camp. */
export function heroHead(hero: Hero, camp: number): Drawing {
  const [x, y] = hero.face;
  const upper = { limbs: hero.limbs.filter(({ name }) => !below.includes(name)) };
  const closeUp = `<svg x="0" y="0" width="100" height="100" viewBox="${x - 80} ${y - 92} 164 164">${wholeHero(upper)}</svg>`;
  return document(100, 100, `<svg viewBox="8 0 186 186">${wash(camp)}</svg>${closeUp}`);
}

/** From the hair to below the belt; all faces lie at the same place. The lower edge runs out like wet ink. */
export function heroBust(hero: Hero): Drawing {
  const [x, y] = hero.face;
  const [left, top, width, height] = [x - 175, y - 142, 350, 467];
  const fade =
    `<defs>${linear('fade', [0xffffff, 0xffffff, 0xffffff, [0xffffff, 0]])}` +
    `<mask id="out">${path(`M${left} ${top}h${width}v${height}h${-width}z`, 'fill="url(#fade)"')}</mask></defs>`;
  return document(
    420,
    560,
    `<svg viewBox="${left} ${top} ${width} ${height}">${fade}<g mask="url(#out)">${wholeHero(hero)}</g></svg>`,
  );
}
