import { chestMaterials } from '#art/emboss';
import { glyphPicture } from '#art/glyphPicture';
import { lazily, pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { ruinsDeep } from '#art/places/ruinsDeep';

export const STAGE_CARD = { width: 584, height: 172 };

export const art = pictures('ui/returnRuins', {
  deep: () => place(ruinsDeep),
  stage: (stageId: number) =>
    lazily(STAGE_CARD.width, STAGE_CARD.height, async () => (await import('./depths')).stageCard(stageId, STAGE_CARD)),
});

/** By the name in a stage's row: "box_1" is the plainest. */
export const boxPicture = (icon: string | null) =>
  glyphPicture('chest', chestMaterials[Number(icon?.split('_')[1]) - 1]);
