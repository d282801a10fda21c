import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { banner } from '#art/scenes/banner';
import type { MoodName } from '#art/scenes/moods';
import { at, onBothSides, oval, turned, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { type EArenaQualityType, EXiuXingType } from '#enums';
import { contestDoors } from '#ui/main/art/doors/contest';
import { darker, lighter, line, peak, solid, sword, terrace, thing, tint, wisp } from '#ui/main/art/doors/parts';
import { honorHall } from '../honorHouse/art';
import { legendStone } from '../legendArena/art';

interface TierLook {
  readonly cloth: number;
  readonly sign: GlyphName;
  readonly metal: Material;
}

/** From trying the sword to doing without it. */
const tiers: readonly TierLook[] = [
  { cloth: 0x8a6240, sign: 'shortSword', metal: 'wood' },
  { cloth: 0x5d7487, sign: 'jian', metal: 'silver' },
  { cloth: 0x2f7a66, sign: 'crossedSwords', metal: 'gold' },
  { cloth: 0x35569a, sign: 'swordAltar', metal: 'azure' },
  { cloth: 0x6d3f94, sign: 'flyingSwords', metal: 'gold' },
  { cloth: 0xa82f22, sign: 'yinYang', metal: 'gold' },
];

const lookOf = (tier: EArenaQualityType): TierLook => tiers[tier - 1] ?? tiers[0];

function flag({ cloth, sign, metal }: TierLook): string {
  return (
    line('M22 14L60 3L98 14', tint.gold, 2) +
    solid('M16 16H104V122L60 148L16 122z', cloth) +
    wash('M60 16H104V122L60 148z', color.nightDeep, 0.16) +
    line('M23 24V118L60 140L97 118V24', tint.gold, 2) +
    line('M8 16H112', tint.wood, 7) +
    onBothSides(solid(oval(7, 16, 5), tint.gold) + line('M7 22v34', tint.red, 3), 120) +
    thing(sign, metal, 60, 60, 62)
  );
}

const badge = ({ cloth, sign, metal }: TierLook): string =>
  solid(oval(40, 40, 36), tint.gold) + solid(oval(40, 40, 31), darker(cloth, 0.15)) + thing(sign, metal, 40, 40, 48);

/** The higher the tier, the taller its rock. */
export const rockHeight = (tier: EArenaQualityType): number => 70 + 16 * tier;

function rock(tier: EArenaQualityType): string {
  const stone = lighter(lookOf(tier).cloth, 0.25);
  const height = rockHeight(tier);
  const top = terrace(-height + 12, 40, 10, lighter(stone, 0.5));
  const flanks = solid(`M-56 0L-48 ${-height / 2}L-38 ${12 - height}H38L45 ${-height / 3}L56 0z`, stone);
  const shade = wash(`M10 ${12 - height}H38L45 ${-height / 3}L56 0H20L26 ${-height / 2}z`, color.nightDeep, 0.25);
  return at(58, 180, 1, flanks + shade + top + wisp(-20, -4, 0.8) + wisp(16, -2, 0.7));
}

const CARD = { width: 584, height: 226 };

const card = (mood: MoodName, seed: number, sight: string) => () =>
  banner({ ...CARD, mood, seed }, at(470, 214, 1.02, sight));

export const centerArt = pictures('ui/arenaCenter', {
  square: () => backdrop({ mood: 'night', horizon: 420, seed: 31, shade: color.nightDeep }, ''),
  jjzx_img_wxzd: card('fire', 3, contestDoors[EXiuXingType.TIAN_DI_LEI_TAI]()),
  jjzx_img_cqljf: card('spirit', 5, legendStone),
  jjzx_img_ljf: card('snow', 8, contestDoors[EXiuXingType.LUN_JIAN_FENG]()),
  jjzx_img_rydt: card('autumn', 13, at(0, 0, 0.62, honorHall)),
});

const swordHills = onBothSides(
  at(90, 470, 1.6, peak(0, 90, 150, 0x8e98aa) + turned(-20, -84, -18, sword(70)) + turned(34, -60, 20, sword(54))),
  720,
);

export const art = pictures('ui/lunjianfeng', {
  summit: () => backdrop({ mood: 'snow', horizon: 450, seed: 8, shade: color.night }, swordHills),
  flag: (tier: EArenaQualityType) => document(120, 152, flag(lookOf(tier))),
  ljf_icon: (tier: EArenaQualityType) => document(80, 80, badge(lookOf(tier))),
  ljf_img: (tier: EArenaQualityType) => document(116, 190, rock(tier)),
});
