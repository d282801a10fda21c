import { dal } from '#core/dal';
import { firstTime } from '#core/storage/firstTime';
import { getTime } from '#core/time/serverTime';
import { engine, type Node } from '#engine';
import { EMenuFrameTabType, EWindowType } from '#enums';
import { PowerChangeTips, VipUpgradeWindow } from '../effect';
import { Navigator } from '../nav';
import { WindowKit } from '../WindowKit';
import { EMessageType } from './EMessageType';
import type { MessageBase } from './MessageBase';
import type * as messages from './messages';
import { newTip, type Shown, showItemPopup, showWindow } from './show';

type Message = InstanceType<(typeof messages)[keyof typeof messages]>;
/** Shows a message, and returns the node that shows it. Without a node, the message is finished at once. */
type Show<Type extends EMessageType> = (message: Extract<Message, MessageBase<Type>>) => Shown;

const NOTICE_DAY = 'lunjiantai.notice.openDay';
/** The state of the sword platform while the guilds fight there. */
const FIGHTING = 2;

/** Types without an entry show nothing. */
const shows: { readonly [Type in EMessageType]?: Show<Type> } = {
  [EMessageType.GAIN_REWARD]: message => showItemPopup('GainRewardWindow', message),
  [EMessageType.GAIN_FRAME]: message => showItemPopup('GainRewardWindow', message, 'showFrame'),
  [EMessageType.GAIN_RECHARGE]: message => showItemPopup('GainRechargeWindow', message),
  [EMessageType.DEMON_BOSS_ALLREWARD]: message => showItemPopup('GainDemonHarmRewardWindow', message),
  [EMessageType.DEMON_BOSS_RANK]: message => showItemPopup('GainRewardDemonBossWindow', message),
  [EMessageType.POWER_UP]: message => newTip(() => showPower(message)),
  [EMessageType.VIP_UPGRADE]: message => newTip(() => VipUpgradeWindow.show(message)),

  [EMessageType.GUILD_VOTE]: message => showWindow(EWindowType.ZONGMEN_TANHETOUPIAO, message),
  [EMessageType.FUNCTION_OPEN]: message => showWindow(EWindowType.SYSTEMOPEN_WINDOW, message),
  [EMessageType.GODFIGHT_POPWINDOW]: message => showWindow(EWindowType.GODFIGHT_POP_WINDOW, message),
  [EMessageType.GODFIGHT_ADVERTISEMENT]: message => showWindow(EWindowType.GODFIGHT_ADVERTISEMEN, message),
  [EMessageType.GODFIGHT_MATCH_NOTICE]: data => showWindow(EWindowType.GODFIGHT_MATCH_NOTICE, { data }),
  [EMessageType.GODFIGHT_GUESS]: message => showWindow(EWindowType.GODFIGHT_GO_GUESS, message),
  [EMessageType.GODFIGHT_RESULT]: message => showWindow(EWindowType.GODFIGHT_GUESS_SUCCESS, message),
  [EMessageType.AUTO_FIGHT_RESULT]: message => showWindow(EWindowType.AUTO_FIGHT_RESULT, message),
  [EMessageType.TOP_RANK_POP]: data => showWindow(EWindowType.TOP_RANK_OPEN, { data }),
  [EMessageType.TOP_RANK]: data => showWindow(EWindowType.TOP_RANK_RECORD, { data }),
  [EMessageType.SKY_BOOK_UPGRADE]: vote => {
    const { info, oldLevel } = vote;
    return showWindow(EWindowType.SKY_BOOK_LEVEL_UP_RESULT, { godWareInfo: info, oldLevel, vote });
  },
  [EMessageType.FIRST_RECHARGE_VIEW_DAY]: message => showWindow(EWindowType.FIRST_RECHARGE_AI, message),
  [EMessageType.ZONG_MEN_LUN_JIAN_TAI]: message =>
    isNoticeDue() ? showWindow(EWindowType.LUN_JIAN_TAI_NOTICE_INFO, message) : undefined,
  [EMessageType.MAP_OPEN_BOX]: ({ data }) => showWindow(EWindowType.NewRoleJoin, { id: data }, backToMap),
  [EMessageType.STAGE_BOX]: ({ id }) => showWindow(EWindowType.StageReward, id),
  [EMessageType.GUI_GU_FREELY_FIRST]: message => showWindow(EWindowType.GUI_GU_FREELY_FIRST_OPEN, message),
  [EMessageType.SEVEN_FIRST_OPEN]: message => showWindow(EWindowType.SEVEN_FIRST_OPEN, message),
  [EMessageType.LEGEND_ARENA]: vote => {
    const endTime = dal.legendArena.legendArenaInfo?.endTime;
    return showWindow(EWindowType.ARENA_LEGEND_NOTICE, { endTime, vote });
  },
  [EMessageType.LEAGUE_AD_VIEW]: () => {
    const isRegistering = WindowKit.instance.getWindow(EWindowType.SLG_REGISTERATION) !== undefined;
    return isRegistering ? undefined : showWindow(EWindowType.LEAGUE_AD_VIEW, undefined);
  },
  [EMessageType.OFFER]: showOffer,
  [EMessageType.LING_SHI_NO_ENOUGH]: () => newTip(() => Navigator.CheckConsumeEnough()),
};

/** Shows a message, unless it is outdated. Returns the node that must close before the next message may come. */
export function dispatch(message: MessageBase): Shown {
  const show = shows[message.type] as ((message: MessageBase) => Shown) | undefined;
  return message.isDue() ? show?.(message) : undefined;
}

function showPower(message: messages.MessagePowerUp): void {
  PowerChangeTips.show(message);
  // The number must not appear before the scroll on which it stands.
  engine.standstill.showChanges();
}

/**
 * Opens the window of an offer. The message is finished at once, so that what is bought or claimed there can show over
 * it. A tap that was already on its way must not buy anything.
 */
async function showOffer(message: messages.MessageOffer): Promise<Node | undefined> {
  const window = await WindowKit.instance.OpenWindow<EWindowType>(message.window);
  message.finish();
  if (!window) return undefined;
  engine.standstill.noteSurprise();
  return window.node;
}

/** Goes back to the campaign's map, over which the new role is greeted. The box was found on another map. */
function backToMap(): void {
  const kit = WindowKit.instance;
  kit.showMenuFrameAndMapContent(true);
  dal.stageMap.evtReloadMapEvent.trigger();
  kit.CloseOtherAllWindow(EWindowType.NewRoleJoin);
  dal.user.evtMenuCheck.trigger(EMenuFrameTabType.LI_LIAN, true);
}

/** Whether the sword platform's notice is due: for the first message of a day, and only if the guilds fight then. */
function isNoticeDue(): boolean {
  const key = `${NOTICE_DAY}.${dal.session.playerId}`;
  return firstTime(key, new Date(getTime()).getDate()) && dal.lunjiantai.ljtInfo?.state === FIGHTING;
}
