/*
 * Gives each camp its seal character and three colours from light to deep. A lookup by camp number
 * reads one fixed table, whose entries are shared and not copied.
 */
import { ECampType } from '#enums';
import type { Shades } from './theme';

export interface CampLook extends Shades {
  /** Its name in one character, as on a seal. */
  readonly sign: string;
}

const look = (sign: string, light: number, base: number, deep: number): CampLook => ({ sign, light, base, deep });

const looks: Record<number, CampLook> = {
  [ECampType.NONE]: look('众', 0xe4e0d6, 0x8f897c, 0x4a463f),
  [ECampType.WARRIOR]: look('兵', 0xf2c3ac, 0xb5492f, 0x631a12),
  [ECampType.ZEN]: look('禅', 0xf8e2ae, 0xc48d35, 0x70450f),
  [ECampType.TAOISM]: look('道', 0xc5dbe8, 0x45708f, 0x1b3850),
  [ECampType.CONFUCIANIST]: look('儒', 0xcfe8da, 0x548f79, 0x204a3d),
  [ECampType.FOUR_SERIES]: look('全', 0xe9dfc9, 0x7b7464, 0x3c382f),
  [ECampType.FAIRY]: look('仙', 0xecd8f1, 0x8d69a8, 0x452a5e),
  [ECampType.EMPEROR]: look('皇', 0xffeeb6, 0xc7912b, 0x7a3d10),
  [ECampType.FAIRY_EMPEROR]: look('尊', 0xf7d9e4, 0xa64f78, 0x57203c),
};

/**
 * The table's type promises an entry for any number, but an unlisted camp finds undefined; it then
 * gets the look of `NONE`.
 */
export const campLook = (camp: number): CampLook => looks[camp] ?? looks[ECampType.NONE];
