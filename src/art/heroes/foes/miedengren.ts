/*
 * Takes a whole figure from `elder` and changes one limb of it: the limb named 'hand' gets a
 * `hurt` drawing of a bare fist, and the rest pass through in the same order.
 */
import { elder } from '../../folk/bodies/elder';
import { styles } from '../../folk/hair';
import { things } from '../../folk/things';
import { faceAt, skins } from '../../ink/face';
import { fist } from '../../ink/hands';
import { all, at } from '../../ink/marks';
import { shades } from '../../theme';
import type { Hero, Limb } from '../Hero';

const skin = skins.pale;
const cloth = shades(0x8e98aa, 0x4c566a, 0x212836);
const trim = shades(0xfdfbf6, 0xd0d2d8, 0x8f93a4);
const hair = shades(0x5a5a68, 0x2c2b38, 0x15141d);
const hat = styles.square(hair, cloth);

/**
 * `thing` goes into the figure here, and the hurt fist is drawn without it. The match is by name,
 * so if no limb were called 'hand', nothing would change and no error would tell.
 */
const bow = elder({
  skin,
  cloth,
  trim,
  thing: things.folding,
  head: all(
    faceAt(0, 0, {
      shape: 'heart',
      skin,
      eyes: 'closed',
      brows: 'arched',
      nose: 'small',
      mouth: 'smile',
      blush: 0.7,
      hasEar: true,
    }),
    hat.over,
  ),
});

/** 灭灯人 learn from the lamp blower. They bow, apologise, and begin; without the fan they only apologise. */
export const miedengren: Hero = {
  ...bow,
  limbs: bow.limbs.map(
    (limb): Limb => (limb.name === 'hand' ? { ...limb, hurt: at(96, 528, { scale: 1.06 }, fist(skin)) } : limb),
  ),
};
