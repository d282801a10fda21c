import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { GiftTab } from './rules';

interface Look {
  /** The role who presents the offer. */
  readonly host: number;
  readonly sign: GlyphName;
  readonly material: Material;
}

/** Whoever sells on a tab has a sign of his own. */
export const looks: Readonly<Record<GiftTab, Look>> = {
  [GiftTab.DAILY]: { host: 1005, sign: 'peach', material: 'rose' },
  [GiftTab.INTEGRAL]: { host: 1032, sign: 'stamp', material: 'jade' },
  [GiftTab.RISES]: { host: 1012, sign: 'lotus', material: 'violet' },
  [GiftTab.RECRUITS]: { host: 1021, sign: 'bell', material: 'azure' },
  [GiftTab.RAFFLE]: { host: 1037, sign: 'talisman', material: 'cinnabar' },
  [GiftTab.SPECIAL]: { host: 1023, sign: 'knapsack', material: 'wood' },
  [GiftTab.SPENDING]: { host: 1035, sign: 'ingot', material: 'gold' },
};
