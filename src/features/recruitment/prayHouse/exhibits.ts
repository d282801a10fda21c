import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

const enter = () => WindowKit.instance.OpenWindow(EWindowType.PRAY_HOUSE_MAIN);
const tapped = (...taps: string[]) => ({ open: enter, taps });

export const exhibits: Exhibits = {
  PrayGreatBowl: tapped('BtnHint', 'Bowls 2'),
  PraySignIn: tapped('Tabs TabItem0'),
  PrayTasks: tapped('Tabs TabItem2'),
  PrayGifts: tapped('Tabs TabItem3'),
  PrayWeek: tapped('Tabs TabItem4'),
  PRAY_HOUSE_WEEK_CARD: tapped('Tabs TabItem4', 'BtnCard'),
  PRAY_HOUSE_CARD: { open: () => WindowKit.instance.OpenWindow(EWindowType.PRAY_HOUSE_CARD, { index: 1 }) },
};
