import type { Drawing } from '#engine';
import { EQualityType } from '#enums';
import { color, type Shades } from '../theme';
import { realms } from '../words';
import { plate } from './plates';

/** Dark, in front of the night sky and the gold of a chosen slot. */
const lit: Shades = { light: color.goldLight, base: 0x5c2c1c, deep: 0x3c1810 };
const unlit: Shades = { light: 0xb9aee8, base: 0x241f48, deep: 0x14122e };

/** The quality that opens a talent slot, by a name such as "dongfu_yellow". */
export function talentCaption(name: string): Drawing {
  const [key, shade] = name.split('_');
  const quality = EQualityType[key.toUpperCase() as keyof typeof EQualityType];
  return plate(`${realms[quality] ?? ''}开启`, shade === 'yellow' ? lit : unlit);
}
