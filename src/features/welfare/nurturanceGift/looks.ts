import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import type { MoodName } from '#art/scenes/moods';
import { GiftTab } from './rules';

interface Look {
  /** The role who presents the offer. */
  readonly host: number;
  readonly sign: GlyphName;
  readonly material: Material;
  readonly mood: MoodName;
  /** Of the valley, in which the list stands. */
  readonly shade: number;
}

/** Each tab is a stall of the same market, at another hour. */
export const looks: Readonly<Record<GiftTab, Look>> = {
  [GiftTab.DAILY]: { host: 1005, sign: 'peach', material: 'rose', mood: 'spring', shade: 0x2f5f54 },
  [GiftTab.INTEGRAL]: { host: 1032, sign: 'stamp', material: 'jade', mood: 'dawn', shade: 0x33484a },
  [GiftTab.RISES]: { host: 1012, sign: 'lotus', material: 'violet', mood: 'spirit', shade: 0x2a2444 },
  [GiftTab.RECRUITS]: { host: 1021, sign: 'bell', material: 'azure', mood: 'snow', shade: 0x27405a },
  [GiftTab.RAFFLE]: { host: 1037, sign: 'talisman', material: 'cinnabar', mood: 'fire', shade: 0x3a1614 },
  [GiftTab.SPECIAL]: { host: 1023, sign: 'knapsack', material: 'wood', mood: 'autumn', shade: 0x4a3320 },
  [GiftTab.SPENDING]: { host: 1035, sign: 'ingot', material: 'gold', mood: 'night', shade: 0x14212a },
};
