import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import type { MoodName } from '#art/scenes/moods';
import type { LeagueHegemonyStagePointDetail } from '#protocol/leagueHegemonyStage';

export enum EQueue {
  ATTACK = 1,
  BATTLE = 2,
  DEFENCE = 3,
}

/** One of the three lists of a building. */
export interface Queue {
  readonly type: EQueue;
  /** The key of its name. */
  readonly title: string;
  readonly sign: readonly [GlyphName, Material];
  /** Of the landscape over its page. */
  readonly mood: MoodName;
  count(detail: LeagueHegemonyStagePointDetail): number;
}

export const slgSpeedQueueDatas: readonly Queue[] = [
  {
    type: EQueue.ATTACK,
    title: 'slg.queue.attack',
    sign: ['halberd', 'cinnabar'],
    mood: 'fire',
    count: detail => detail.attackLink.length,
  },
  {
    type: EQueue.BATTLE,
    title: 'slg.queue.battle',
    sign: ['crossedSwords', 'gold'],
    mood: 'night',
    count: detail => detail.battleLink.length,
  },
  {
    type: EQueue.DEFENCE,
    title: 'slg.queue.defence',
    sign: ['shield', 'azure'],
    mood: 'spring',
    count: detail => detail.defensiveLink.length,
  },
];
