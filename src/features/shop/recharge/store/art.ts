import { pictures } from '#art/lazy';
import { heavenCounter } from '#art/places/heavenCounter';
import { place } from '#art/places/Place';
import { cloud } from '#art/scenes/life';
import { corners, each, oval, rounded, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { blades } from '#art/things/blades';
import { boxes } from '#art/things/boxes';
import { money } from '#art/things/money';
import { points } from '#art/things/points';
import { staples } from '#art/things/staples';
import { wares } from '#art/things/wares';
import { EHeadResType as Kind } from '#enums';
import { glow, type Placed, packOf, standing } from './packs';

export const BANNER = { width: 584, height: 196 } as const;
export const SPECIAL_CARD = { width: 584, height: 220 } as const;

/** A picture with round corners in a gold line. */
function framed({ width, height }: { width: number; height: number }, defs: string, body: string) {
  const outline = rounded(2, 2, width - 4, height - 4, 16);
  return document(
    width,
    height,
    `<defs>${defs}<clipPath id="frame">${path(outline, '')}</clipPath></defs>` +
      `<g clip-path="url(#frame)">${path(outline, 'fill="url(#ground)"')}${body}</g>` +
      path(outline, `fill="none" stroke="${css(color.gold)}" stroke-width="3"`) +
      corners(width, height, 'M10 34V10h24', `fill="none" stroke="${css(color.goldLight)}" stroke-width="2"`),
  );
}

const SHELVES = [78, 150];

const onShelves: readonly Placed[] = [
  [wares.wineJar, 398, 78, 0.44],
  [boxes.spiritGourd.draw(1), 556, 78, 0.46],
  [wares.lampOil, 388, 150, 0.48],
  [boxes.trainingScrolls.draw(2), 558, 150, 0.46],
];

/** Drawers and shelves by lamplight; the left stays dark for what is written there. */
function backWall() {
  const { width, height } = BANNER;
  const drawers = each(12, i => `M${14 + 50 * i} 0V${height}`);
  return framed(
    BANNER,
    linear('ground', [0x2a1512, 0x4a2318, 0x7a4526], 'x2="1" y2="0"') + glow('lamp', color.goldLight),
    path(
      `${drawers}M0 52H${width}M0 102H${width}M0 152H${width}`,
      'stroke="#000" stroke-opacity=".14" stroke-width="3"',
    ) +
      path(oval(472, 84, 170, 130), 'fill="url(#lamp)" opacity=".7"') +
      SHELVES.map(y => wash(`M360 ${y}H${width}v8H360z`, 0x3a2012)).join('') +
      onShelves.map(standing).join(''),
  );
}

/** Stands in front of the keeper. */
const counter = () =>
  document(
    240,
    70,
    `<defs>${linear('wood', [0xc08a52, 0x7a4c28, 0x4a2d18])}</defs>` +
      path('M10 44H237V54q0 13-14 13H10z', 'fill="url(#wood)"') +
      path('M4 44H237', 'stroke="#e2b97f" stroke-width="4" stroke-linecap="round"') +
      (
        [
          [staples.jadeCrystals, 36, 47, 0.42],
          [money[Kind.SYCEE], 208, 50, 0.38],
        ] satisfies Placed[]
      )
        .map(standing)
        .join(''),
  );

const specialCard = (isEquipment: boolean) => {
  const [deep, base] = isEquipment ? [0x17303f, 0x3f7ea3] : [0x3b1a3c, 0xa8506e];
  const emblem = isEquipment ? blades.longSword.draw(9) : points[Kind.GOD_FIGHT_MERIT];
  return framed(
    SPECIAL_CARD,
    linear('ground', [deep, base], 'x2="1" y2="0"') + glow('light', color.goldLight),
    path(oval(480, 84, 150, 120), 'fill="url(#light)" opacity=".7"') +
      `<g opacity=".22">${cloud(330, 60, 0.7, color.paper, deep)}</g>` +
      standing([emblem, 486, 136, 1.25], 0) +
      wash('M0 136H584V220H0z', color.paper, 0.93),
  );
};

export const art = pictures('ui/shanghang', {
  heaven: () => place(heavenCounter),
  backWall,
  counter,
  equipmentCard: () => specialCard(true),
  roleCard: () => specialCard(false),
});

export const packArt = pictures('ui/pay', { shop_img_yb: packOf });
