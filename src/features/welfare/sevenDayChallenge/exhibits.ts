import { Trigger } from '#content/ids';
import { ESevenDayType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { traveller } from '#server/progress/Progress';
import { setChallengeDay } from '#server/progress/steps/tasks';
import { countDeed } from '#server/rules/deeds';
import { MessageSevenDayOpen } from '#ui/kit/queue';
import { WindowKit } from '#ui/kit/WindowKit';

const announce = (type: ESevenDayType) => () =>
  WindowKit.instance.OpenWindow(EWindowType.SEVEN_FIRST_OPEN, new MessageSevenDayOpen(type));
const firstWeek = () =>
  WindowKit.instance.OpenWindow(EWindowType.SEVEN_DAY_MAIN, { sevenDayType: ESevenDayType.PEOPLE });

export const exhibits: Exhibits = {
  SEVEN_FIRST_OPEN: announce(ESevenDayType.PEOPLE),
  ThirdChallengeOpens: announce(ESevenDayType.DEVIL),
  FirstChallenge: { as: traveller, open: firstWeek },
  ChallengeClaims: {
    as: traveller,
    prepare(player) {
      setChallengeDay(player, 1);
      for (const trigger of [Trigger.IDLE_REWARDS, Trigger.RECRUITS]) countDeed(player, trigger, 20);
    },
    open: firstWeek,
  },
  ChallengeGoods: {
    prepare: player => setChallengeDay(player, 9),
    taps: ['Side_SEVEN_DAY', 'Challenge2 BtnEnter', 'Tabs TabItem3'],
  },
};
