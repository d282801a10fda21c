import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { beginRound } from '#server/features/arenas/arena/round';
import { traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { haveBeaten } from '../shared/testing';
import { upSectionPre } from './main/LJFUpSectionView';

const openChallenge = () => WindowKit.instance.OpenWindow(EWindowType.LUN_JIAN_FENG_CHALLENGE);

export const exhibits: Exhibits = {
  PeakEarly: { as: traveller, open: () => WindowKit.instance.OpenWindow(EWindowType.LUN_JIAN_FENG) },
  LUN_JIAN_FENG_CHALLENGE: {
    prepare(player) {
      beginRound(player);
      haveBeaten(player, 3);
    },
  },
  PeakTickets: { open: openChallenge, taps: ['Tickets BtnAdd'] },
  PeakGradeRise: { open: () => WindowKit.instance.PushView(upSectionPre) },
};
