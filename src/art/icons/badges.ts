import type { Drawing } from '#engine';
import { ECompetence, EGeniusType, EOutlineType } from '#enums';
import { campLook } from '../camps';
import { pick } from '../chance';
import { emboss, flat, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { css, document, linear, mix, path, radial } from '../svg';
import { lettering } from '../text';
import { qualityShades, type Shades } from '../theme';
import { realms, titleWord } from '../words';
import { plate, roundSeal, titleBadge } from './plates';

export const campSeal = (camp: number): Drawing => roundSeal(campLook(camp).sign, campLook(camp));

const professions: Record<number, readonly [GlyphName, Shades]> = {
  [EOutlineType.NONE]: ['yinYang', materials.silver],
  [EOutlineType.ATTACK]: ['crossedSwords', materials.cinnabar],
  [EOutlineType.DEFENSE]: ['shield', materials.azure],
  [EOutlineType.CURE]: ['lotus', materials.jade],
  [EOutlineType.CONTROL]: ['chains', materials.violet],
  [EOutlineType.FEATHER]: ['feather', materials.gold],
};

export function professionSeal(outline: number): Drawing {
  const [glyph, { light, base, deep }] = professions[outline] ?? professions[EOutlineType.NONE];
  return document(
    44,
    44,
    `<defs>${linear('s', [mix(base, light, 0.35), base, deep])}</defs>${path('M22 1.5L42.5 22 22 42.5 1.5 22z', `fill="url(#s)" stroke="${css(mix(deep, 0, 0.3))}" stroke-width="2" stroke-linejoin="round"`)}` +
      path('M22 6L38 22 22 38 6 22z', `fill="none" stroke="${css(light)}" stroke-opacity=".8"`) +
      `<g transform="translate(12 12) scale(.2)">${flat(glyph, 0xfffaf0)}</g>`,
  );
}

/** The grade of a role: the first character of its realm; steps beyond the last realm are dots. */
export function qualityMark(quality: number): Drawing {
  const shades = qualityShades(quality);
  const { light, base, deep } = shades;
  const steps = Math.max(quality - (realms.length - 1), 0);
  const sign = realms[Math.min(quality, realms.length - 1)][0];
  const petal = 'M28 3C34 9 34 15 28 20C22 15 22 9 28 3z';
  return document(
    56,
    56,
    `<defs>${radial('q', [mix(base, light, 0.5), base, deep])}</defs><g fill="${css(base)}" stroke="${css(mix(deep, 0, 0.35))}" stroke-width="1.5">` +
      `${[0, 45, 90, 135, 180, 225, 270, 315].map(turn => path(petal, `transform="rotate(${turn} 28 28)"`)).join('')}</g>` +
      `<circle cx="28" cy="28" r="19" fill="url(#q)" stroke="${css(mix(deep, 0, 0.35))}" stroke-width="1.5"/><circle cx="28" cy="28" r="16.5" fill="none" stroke="${css(light)}"/>` +
      lettering(sign, {
        x: 28,
        y: steps ? 26 : 28,
        size: 23,
        fill: '#fffdf6',
        edge: css(mix(deep, 0, 0.3)),
        edgeWidth: 3.5,
      }) +
      Array.from(
        { length: steps },
        (_, index) => `<circle cx="${28 + (index - (steps - 1) / 2) * 6}" cy="41" r="2.2" fill="#fffdf6"/>`,
      ).join(''),
  );
}

const aptitudes: Record<number, readonly [string, number]> = {
  [EGeniusType.BING]: ['丙', 1],
  [EGeniusType.YI]: ['乙', 3],
  [EGeniusType.JIA]: ['甲', 5],
  [EGeniusType.CHAO_JIA]: ['超甲', 7],
  [EGeniusType.CHAO_CHAO_JIA]: ['绝世', 9],
};

export function aptitudePlate(genius: number): Drawing {
  const [text, quality] = aptitudes[genius] ?? ['凡', 0];
  return plate(text, qualityShades(quality));
}

const places: readonly Shades[] = [
  materials.gold,
  materials.silver,
  { light: 0xffe0c4, base: 0xc9814f, deep: 0x70381a },
];

/** A medal for the first three places; a plain one with its number for any other. */
export function placeMedal(place: number): Drawing {
  const { light, base, deep } = places[place - 1] ?? materials.wood;
  return document(
    60,
    64,
    `<defs>${radial('m', [light, base, deep], 'cx=".4" cy=".3"')}</defs>${path('M16 34l-8 26 11-5 7 8 8-24M44 34l8 26-11-5-7 8-8-24', 'fill="#b8432f" stroke="#5a160e" stroke-width="1.5"')}` +
      `<circle cx="30" cy="25" r="23" fill="url(#m)" stroke="${css(mix(deep, 0, 0.4))}" stroke-width="2"/><circle cx="30" cy="25" r="18.5" fill="none" stroke="${css(mix(deep, 0, 0.1))}" stroke-width="1.5"/>` +
      lettering(String(place), {
        x: 30,
        y: 25,
        size: place > 99 ? 17 : 27,
        fill: css(mix(deep, 0, 0.35)),
        edge: css(light),
        edgeWidth: 3,
      }),
  );
}

/** Twice as large as beside a name, for where the level is celebrated. */
export function vipPlate(level: number): Drawing {
  const shades = level > 9 ? materials.violet : level > 4 ? materials.cinnabar : materials.gold;
  const { width, height, svg } = plate(`VIP${level}`, shades, String(level).length * 12 + 58);
  return document(width * 2, height * 2, `<g transform="scale(2)">${svg}</g>`);
}

/** `scale` 1 beside a name, more where the badge is shown for itself. */
export const designation = (icon: number, scale: number): Drawing =>
  titleBadge(titleWord(icon), qualityShades(2 + (icon % 9)), scale);

const posts: Record<number, readonly [guild: string, league: string, quality: number]> = {
  [ECompetence.LEADER]: ['宗主', '盟主', 8],
  [ECompetence.MINLEADER]: ['副宗主', '副盟主', 6],
  [ECompetence.ELDER]: ['长老', '长老', 4],
  [ECompetence.BOY]: ['弟子', '成员', 1],
};

export function postPlate(competence: number, league: boolean): Drawing {
  const [guild, allied, quality] = posts[competence] ?? posts[ECompetence.BOY];
  return plate(league ? allied : guild, qualityShades(quality));
}

export const sexMark = (name: string): Drawing =>
  name === 'nv' ? roundSeal('女', materials.rose, 34) : roundSeal('男', materials.azure, 34);

const scores = '丁丙乙甲天圣神';

/** How rare a hardened attribute is. */
export const scoreMark = (quality: number): Drawing =>
  roundSeal(pick([...scores], Math.max(quality - 1, 0)), qualityShades(Math.max(quality - 1, 0) * 2), 36);

export const gradeDot = (quality: number): Drawing => {
  const { light, base, deep } = qualityShades(Math.max(quality - 1, 0) * 2);
  return document(
    18,
    18,
    `<defs>${radial('d', [light, base, deep], 'cx=".4" cy=".3"')}</defs>${path('M9 1l8 8-8 8-8-8z', `fill="url(#d)" stroke="${css(mix(deep, 0, 0.3))}"`)}`,
  );
};

/** One sign alone, as a small thing. */
export const small = (glyph: GlyphName, shades: Shades, size: number): Drawing =>
  document(size, size, `<svg viewBox="-6 -6 112 112">${emboss(glyph, shades)}</svg>`);

/** A line-up as six beads: gold for those of one camp, jade for those of a second one. */
export function bonusSeal([same = 0, other = 0]: readonly number[]): Drawing {
  const beadOf = (index: number) => (index < same ? 'g' : index < same + other ? 'j' : 'e');
  const beads = [0, 1, 2, 3, 4, 5].map(
    index =>
      `<circle cx="34" cy="15.5" r="7.5" fill="url(#${beadOf(index)})" transform="rotate(${index * 60} 34 34)"/>`,
  );
  const shine = (id: string, { light, base }: Shades) => radial(id, [light, base], 'cy=".35"');
  const rim = css(same + other > 0 ? materials.gold.base : materials.silver.base);
  return document(
    68,
    68,
    `<defs>${shine('g', materials.gold)}${shine('j', materials.jade)}${radial('e', [0x33454f, 0x3d505a])}</defs>` +
      `<circle cx="34" cy="34" r="33" fill="#14212a"/><circle cx="34" cy="34" r="30.5" fill="none" stroke="${rim}" stroke-width="3"/>` +
      `${beads.join('')}<g transform="translate(25 25) scale(.18)">${flat('yinYang', 0xe9dcc0)}</g>`,
  );
}
