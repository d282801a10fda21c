import { chestMaterials, emboss, materials } from '#art/emboss';
import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { ruinsDeep } from '#art/places/ruinsDeep';
import { banner } from '#art/scenes/banner';
import type { MoodName } from '#art/scenes/moods';
import { oval, wash } from '#art/shapes';
import { css, document, path } from '#art/svg';

export const STAGE_CARD = { width: 584, height: 172 };

const SEA = { middle: 0x1c4a60, floor: 0x0c1d30, foam: 0xc8f1ea };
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

function stageCard(stageId: number) {
  const { width, height } = STAGE_CARD;
  const water =
    wash(`M0 118q73 -12 146 0t146 0t146 0t146 0V${height}H0z`, SEA.middle, 0.8) + whirlpool(470, 140, 130, 5);
  return banner({ width, height, mood: STAGE_MOODS[(stageId - 1) % STAGE_MOODS.length], seed: stageId }, water);
}

export const art = pictures('ui/returnRuins', {
  deep: () => place(ruinsDeep),
  stage: stageCard,
  /** From 1, the plainest. */
  box: (grade: number) => document(100, 100, emboss('chest', materials[chestMaterials[grade - 1] ?? 'gold'])),
});

/** By the name in a stage's row: "box_3". */
export const boxPicture = (icon: string | null) => art.box(Number(icon?.split('_')[1]));
