import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

const open = () => WindowKit.instance.OpenWindow(EWindowType.ANSWER_MAIN_WINDOW, dal.suvery.getSurveyDatas()[0]);

export const exhibits: Exhibits = {
  ANSWER_MAIN_WINDOW: { open },
  SurveyRevealed: { open, taps: ['Topic1 Option3'] },
};
