import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';

const openWeek = () => WindowKit.instance.OpenWindow(EWindowType.NOVICE_SIGN);

export const exhibits: Exhibits = {
  NOVICE_SIGN: { as: traveller },
  TOMORROW_PRIZE: { as: traveller, open: openWeek, taps: ['NoviceSignWindow BtnDraw', 'GainRewardWindow'], at: 4 },
  HUNDRED_DRAWS: { as: traveller },
};
