import type { Rows } from '#content/compiler/Feature';
import { Item } from '#content/ids';
import { yieldAt } from '#content/stage/pace';
import { goods, resource, rounded, series } from '#content/write';
import { EOutlineType as Outline, EQualityType as Quality, EHeadResType as Res } from '#enums';
import { attributesOf } from './equipment';
import { depthOf, intensifyId, lastTier, places } from './tiers';

const Highest = 15;
/** What each level adds to what the piece gives by itself. */
const SharePerLevel = 0.06;

/** Levels that open an entry, and how many of them a quality has. */
const openings = [3, 6, 9, 12];
const entriesOf = (quality: Quality) => {
  if (quality < Quality.ZHUHUN) return 0;
  if (quality < Quality.GUANHAI) return 2;
  return quality < Quality.JINDAN ? 3 : 4;
};

/** Minutes of idling that a step costs in coins. */
const minutesFor = (level: number) => 4 + 2 * level;
const stonesFor = (quality: Quality, level: number) => Math.ceil((1 + quality / 3) * (1 + level / 2));
const ironIn = (quality: Quality) => Math.ceil(quality ** 1.6);

const rowsOf = (place: (typeof places)[number], quality: Quality): Rows<'roleEquipIntensify'> => {
  const own = attributesOf(place, quality, Outline.NONE);
  const spent = (level: number) =>
    series(0, level - 1, before => stonesFor(quality, before)).reduce((sum, stones) => sum + stones, 0);
  const opened = openings.slice(0, entriesOf(quality));
  return series(0, Highest, level => ({
    intensifyId: intensifyId(place, quality),
    level,
    attribute: own.map(({ id, value }) => ({ id, value: Math.ceil(value * SharePerLevel * (level + 1)) })),
    consumes:
      level === Highest
        ? []
        : [
            goods(Item.HARDENING_STONE, stonesFor(quality, level)),
            resource(Res.COIN, rounded(yieldAt(depthOf(quality)) * minutesFor(level))),
          ],
    getAttribute: opened.includes(level) ? 1 : 0,
    back: [
      goods(Item.REFINED_IRON, ironIn(quality)),
      ...(level > 0 ? [goods(Item.HARDENING_STONE, Math.floor(0.8 * spent(level)))] : []),
    ],
  }));
};

export const roleEquipIntensify: Rows<'roleEquipIntensify'> = series(Quality.FANTI, lastTier, quality =>
  places.flatMap(place => rowsOf(place, quality)),
).flat();
