import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { newcomer } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';

const card = () => WindowKit.instance.OpenWindow(EWindowType.PLAYER_INFO);
const personalise = () => WindowKit.instance.OpenWindow(EWindowType.PLAYER_PERSONALIZES);

export const exhibits: Exhibits = {
  PLAYER_TITLE_LIST: { taps: ['Title2'] },
  CardOfNewcomer: { as: newcomer, open: card },
  CardFigures: { open: card, taps: ['BtnFigure'] },
  ChangeSex: { open: () => WindowKit.instance.OpenWindow(EWindowType.PLAYER_CHANGE_NAME), taps: ['tabs TabItem2'] },
  PickFrame: { open: () => WindowKit.instance.OpenWindow(EWindowType.PLAYER_HEAD), taps: ['tabs TabItem2'] },
  PersonaliseFrame: { open: personalise, taps: ['tabs TabItem2'] },
  PersonaliseTitle: { open: personalise, taps: ['tabs TabItem3'] },
  PersonaliseAttributes: { open: personalise, taps: ['tabs TabItem4', 'frameGivers 1', 'titleGivers 1'] },
};
