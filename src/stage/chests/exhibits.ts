import { stageId } from '#content/ids';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';

const chests = (chapter: number) => () => WindowKit.instance.OpenWindow(EWindowType.StageReward, chapter);

export const exhibits: Exhibits = {
  StageReward: { open: chests(10) },
  FirstChapterChest: { as: { ...traveller, stage: stageId(1, 5) }, open: chests(1) },
  ClaimedChests: { as: traveller, open: chests(3), taps: ['left'] },
};
