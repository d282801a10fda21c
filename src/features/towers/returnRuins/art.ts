import { chestMaterials, emboss, materials } from '#art/emboss';
import { lazily, pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { ruinsDeep } from '#art/places/ruinsDeep';
import { document } from '#art/svg';

export const STAGE_CARD = { width: 584, height: 172 };

export const art = pictures('ui/returnRuins', {
  deep: () => place(ruinsDeep),
  stage: (stageId: number) =>
    lazily(STAGE_CARD.width, STAGE_CARD.height, async () => (await import('./depths')).stageCard(stageId, STAGE_CARD)),
  /** From 1, the plainest. */
  box: (grade: number) => document(100, 100, emboss('chest', materials[chestMaterials[grade - 1] ?? 'gold'])),
});

/** By the name in a stage's row: "box_3". */
export const boxPicture = (icon: string | null) => art.box(Number(icon?.split('_')[1]));
