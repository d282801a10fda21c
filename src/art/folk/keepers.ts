/*
 * Builds two fixed heroes, one in a coat and one in a gown, under the numbers 20001 and 20002.
 * They share one set of cloth, trim, skin and thing, while each head is stacked from the back of
 * the hair, the face and the front of the hair.
 */
import type { Hero } from '../heroes/Hero';
import { faceAt, skins } from '../ink/face';
import { all } from '../ink/marks';
import { shades } from '../theme';
import { coat } from './bodies/coat';
import { gown } from './bodies/gown';
import { styles } from './hair';
import { things } from './things';

const robe = shades(0xf6f0dc, 0xdcc99a, 0x9a8050);
const trim = shades(0x8fb0b4, 0x43707a, 0x1c3c46);
const hair = shades(0x6a6470, 0x34303c, 0x18161e);

const clothes = { cloth: robe, trim, skin: skins.fair, thing: things.lantern };
/**
 * The trim of the robe goes in beside the hair shades, so whatever a style draws with it matches
 * the clothes. A third argument, the skin, is left out here, though passerBy passes it.
 */
const his = styles.knot(hair, trim);
const hers = styles.rings(hair, trim);

/** Who keeps the lamp, and got the post because nobody else applied. */
export const keepers: Readonly<Record<number, Hero>> = {
  20001: coat({
    ...clothes,
    head: all(
      his.behind,
      faceAt(0, 0, {
        shape: 'heart',
        eyes: 'kind',
        brows: 'worried',
        nose: 'small',
        mouth: 'wry',
        marks: ['soot'],
        hasEar: true,
      }),
      his.over,
    ),
  }),
  20002: gown({
    ...clothes,
    head: all(
      hers.behind,
      faceAt(0, 0, {
        shape: 'soft',
        eyes: 'round',
        brows: 'worried',
        nose: 'button',
        mouth: 'smirk',
        marks: ['soot'],
        hasEar: true,
      }),
      hers.over,
    ),
  }),
};
