import { EHeadResType as Res, TaskEnum } from '#enums';
import type { Rows } from '../compiler/Feature';
import { firstId, Item, stageId } from '../ids';
import { chapters } from '../stage/chapters';
import { stagesIn } from '../stage/stages';
import { goods, resource } from '../write';
import { Campaign } from './ways';

/** Stages of the campaign: such tasks stand before all others. */
const StagePassed = 1002;

const goals = chapters.flatMap(({ name }, i) => {
  const chapter = i + 1;
  const half = chapter === 1 ? [1, 3] : [3, 7];
  return [...half, stagesIn(chapter)].map(place => ({ chapter, place, name, isEnd: place === stagesIn(chapter) }));
});

/** The main line: one goal after the other, up to the gate of heaven. */
export const mission: Rows<'mission'> = goals.map(({ chapter, place, name, isEnd }, i) => ({
  id: firstId.stage + i + 1,
  type: TaskEnum.ACHIEVE,
  triggerType: StagePassed,
  // The task counts passed stages. A stage's id is its number on the whole road.
  targetValue: stageId(chapter, place),
  beforeId: i === 0 ? 0 : firstId.stage + i,
  inheritLastProcess: 1,
  desc: isEnd ? `点亮${name}` : `通关历练${chapter}-${place}`,
  rewards: isEnd
    ? [resource(Res.LING_SHI, 100 + 20 * chapter), goods(Item.RECRUIT_TICKET, 5)]
    : [resource(Res.LING_SHI, 40 + 10 * chapter), goods(Item.BREAKTHROUGH_PILL, chapter)],
  jumpPath: String(Campaign),
}));
