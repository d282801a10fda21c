import { ERankType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { openRank } from '#ui/people/openRank';
import { withoutBoxPopups } from '../shared/testing/rankBoxes';
import { openStage } from './chapter/stages';

const open = withoutBoxPopups(() => WindowKit.instance.OpenWindow(EWindowType.OPEN_CHAO_WINDOW));

export const exhibits: Exhibits = {
  OPEN_CHAO_WINDOW: { open },
  ReclaimSecondWorld: { open, taps: ['BtnRight'] },
  ReclaimThirdWorld: { open, taps: ['BtnRight', 'BtnRight'] },
  ReclaimChapter: { open, taps: ['Chapter2 BtnChapter'], at: 3 },
  OPEN_POP_CHALLENGE: { open: () => openStage(12) },
  OPEN_CHAOTIC_RANKWINDOW: {
    open: () => openRank(ERankType.RECLAIM, () => WindowKit.instance.OpenWindow(EWindowType.OPEN_CHAOTIC_RANKWINDOW)),
  },
};
