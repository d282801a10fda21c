import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { EActivityType } from '#enums';
import { isFinished } from '#features/bosses/adventureNews/rules';
import { isRed } from '#testing/hasDot';

const anyRed = (...keys: readonly string[]) => keys.some(isRed);

/** On the platform's top layer a dot means its box, and below it the way up. */
const isAtTop = () => dal.xuanYuan.getCurrentLayer() === dal.xuanYuan.xuanyuanInfo?.infos.length;

const isErrandDone = () => {
  const { adventureNews } = dal;
  return (
    adventureNews.infos.some(errand => isFinished(errand, timestampMs())) || !!adventureNews.adventureNewsInfo?.upLv
  );
};

/** Dots that stay although the day's work is done, and how to tell that it is not. */
const lasting: { readonly [name: string]: (() => boolean) | undefined } = {
  // Until something is bought for money.
  Side_DAILY_DEAL: () => false,
  Side_GM_VIP: () => false,
  // While the next trial is open, however strong its people are.
  Side_GUI_GU_GREELY: () => anyRed(...[1, 2, 5].map(tab => `guiGuFreely-${EActivityType.GUI_GU_FREELY}-tab-${tab}`)),
  // While a mountain has wins left for the day, however strong its next guard is.
  Unit_BU_ZHOU: () => anyRed('climb-clearance', 'climb-reward', 'climb-sweep', 'climb-lineupMastery-0'),
  // While the next chapter of the secret realm is open, however strong its people are.
  Unit_SHANG_GU_RU_QING: () => anyRed('equipBoss-reward', 'equipBoss-challenge-0'),
  // While an errand waits, although no role that it takes is at home.
  Unit_JI_YUAN_XUAN_SHANG: () => isErrandDone(),
  // Until the round's last chapter is climbed.
  Unit_XUAN_YUAN: () => isRed('xuanyuan-task') || isAtTop(),
};

/** Whether something can still be done about a dot today, by somebody who pays nothing. */
export const isDue = (name: string): boolean => lasting[name]?.() ?? true;
