import type { Drawing } from '#engine';
import { EQualityType } from '#enums';
import { materials } from '../emboss';
import { realms } from '../words';
import { plate } from './plates';

/** The quality that opens a talent slot, by a name such as "dongfu_yellow". */
export function talentCaption(name: string): Drawing {
  const [key, shade] = name.split('_');
  const quality = EQualityType[key.toUpperCase() as keyof typeof EQualityType];
  return plate(`${realms[quality] ?? ''}开启`, shade === 'yellow' ? materials.gold : materials.violet);
}
