import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { at as inked, type Part } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { cloudRing } from '#art/places/cloudRing';
import { lanternLake } from '#art/places/lanternLake';
import { glimpse, place } from '#art/places/Place';
import { lonePeak, swordPeak } from '#art/places/swordPeak';
import { hungSwords, swordStand } from '#art/places/swordStand';
import { threeDoors } from '#art/places/threeDoors';
import { framed } from '#art/scenes/banner';
import { darker, lighter, line, solid, terrace, thing, tint, wisp } from '#art/scenes/parts';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import type { EArenaQualityType } from '#enums';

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

/** Each card looks into the place that it leads to. */
const card = (sight: Part, shade: number, left: number, top: number) => () =>
  framed(CARD.width, CARD.height, shade, glimpse(sight, { left, top, ...CARD }).svg);

/** The other way round, so that what names it stands clear of the texts. */
const turnedRound = (sight: Part): Part => inked(720, 0, { isMirrored: true }, sight);

export const HUNG = { width: 92, height: 960 };

export const centerArt = pictures('ui/arenaCenter', {
  square: () => place(swordStand),
  /** The swords that hang beside the cards. */
  hung: (first: number) => glimpse(hungSwords(first), { left: 0, top: 0, ...HUNG }),
  jjzx_img_wxzd: card(cloudRing, 0x1f3f84, 0, 150),
  jjzx_img_cqljf: card(lanternLake, 0x0e1634, 96, 118),
  jjzx_img_ljf: card(turnedRound(swordPeak), 0x1c4450, 30, 92),
  jjzx_img_rydt: card(turnedRound(threeDoors), 0x431820, 40, 180),
});

export const art = pictures('ui/lunjianfeng', {
  summit: () => place(swordPeak),
  lonePeak: () => glimpse(inked(0, 0, { scale: 0.66 }, lonePeak), { left: -154, top: -288, width: 308, height: 330 }),
  flag: (tier: EArenaQualityType) => document(120, 152, flag(lookOf(tier))),
  ljf_icon: (tier: EArenaQualityType) => document(80, 80, badge(lookOf(tier))),
  ljf_img: (tier: EArenaQualityType) => document(116, 190, rock(tier)),
});
