import { chances } from '#art/chance';
import { chestMaterials, emboss, flat, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { banner } from '#art/scenes/banner';
import { distance } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import type { MoodName } from '#art/scenes/moods';
import { at, oval, turned, wash } from '#art/shapes';
import { css, document, linear, path } from '#art/svg';

const SCREEN = { width: 720, height: 1280 };
const WATERLINE = 380;
export const STAGE_CARD = { width: 584, height: 172 };

const SEA = { top: 0x3f8794, middle: 0x1c4a60, floor: 0x0c1d30, foam: 0xc8f1ea };
const LOST_THINGS: readonly GlyphName[] = [
  'umbrella',
  'key',
  'boat',
  'jar',
  'letter',
  'comb',
  'lantern',
  'boot',
  'bell',
];
const STAGE_MOODS: readonly MoodName[] = ['dawn', 'spring', 'autumn', 'snow', 'spirit', 'night'];

/** Broken rings that narrow as they sink. */
function whirlpool(x: number, y: number, width: number, rings: number): string {
  return Array.from({ length: rings }, (_, ring) => {
    const radius = width * (1 - ring / rings);
    const outline = oval(x, y + ring * width * 0.022, radius, radius * 0.3);
    const foam = `fill="none" stroke="${css(SEA.foam)}" stroke-opacity=".35" stroke-width="3" stroke-linecap="round"`;
    return (
      wash(outline, SEA.floor, 0.16) + path(outline, `${foam} stroke-dasharray="${150 - 11 * ring} ${30 + 7 * ring}"`)
    );
  }).join('');
}

function flotsam(): string {
  const next = chances(7);
  return LOST_THINGS.map((thing, index) => {
    const [x, y] = [index % 2 ? 540 + 90 * next() : 60 + 90 * next(), 470 + 84 * index];
    return `<g opacity=".22">${turned(Math.round(x), y, Math.round(80 * next() - 40), at(0, 0, 0.6, flat(thing, SEA.foam)))}</g>`;
  }).join('');
}

function sea(): string {
  const { width, height } = SCREEN;
  const sunken = (x: number, angle: number, storeys: number) =>
    turned(x, WATERLINE + 26, angle, at(0, 0, 0.9, hall({ storeys, width: 110 })));
  return (
    distance('night', width, height, WATERLINE, 11) +
    sunken(110, -14, 2) +
    sunken(620, 11, 3) +
    `<defs>${linear('deep', [SEA.top, SEA.middle, SEA.floor, SEA.floor])}</defs>` +
    path(`M0 ${WATERLINE}q90 -14 180 0t180 0t180 0t180 0V${height}H0z`, 'fill="url(#deep)"') +
    whirlpool(width / 2, 620, 420, 9) +
    flotsam()
  );
}

function stageCard(stageId: number) {
  const { width, height } = STAGE_CARD;
  const water =
    wash(`M0 118q73 -12 146 0t146 0t146 0t146 0V${height}H0z`, SEA.middle, 0.8) + whirlpool(470, 140, 130, 5);
  return banner({ width, height, mood: STAGE_MOODS[(stageId - 1) % STAGE_MOODS.length], seed: stageId }, water);
}

export const art = pictures('ui/returnRuins', {
  sea: () => document(SCREEN.width, SCREEN.height, sea()),
  stage: stageCard,
  /** From 1, the plainest. */
  box: (grade: number) => document(100, 100, emboss('chest', materials[chestMaterials[grade - 1] ?? 'gold'])),
});

/** By the name in a stage's row: "box_3". */
export const boxPicture = (icon: string | null) => art.box(Number(icon?.split('_')[1]));
