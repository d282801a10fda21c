import { EFunctionOpenType } from '#enums';
import { dal } from '../dal';
import { Locale, LocaleDesc, LocaleFormat } from '../text/Locale';
import { getRoleQualityName } from '../text/roleNames';
import { ownStanding } from './ownStanding';
import { isMet, kindHasMessage } from './rules';

/** Whether something is open for the player, and why not. */
export interface Verdict {
  isOpen: boolean;
  message: string;
}

/** The short messages that are more than the condition's value, such as a stage's name. */
const words: { readonly [K in EFunctionOpenType]?: (value: number, value2: number) => string } = {
  [EFunctionOpenType.STAGE](id) {
    const stage = dal.tploader.stageDataTpl.getStageDataTpl(id);
    return stage ? (stage.stagename() ?? '') : Locale('关卡未找到');
  },
  [EFunctionOpenType.SERVER_DAY]: () => Locale('开服天数未达标'),
  [EFunctionOpenType.MINI_GAME]: id => LocaleDesc(dal.tploader.miniGameStageTpl.getTpl(id).name()),
  [EFunctionOpenType.REGISTERED_DAYS]: () => Locale('register.day.error'),
  [EFunctionOpenType.ENDLESS_TOWER]: (level, layers) => `${level}-${layers}`,
};

/** What a player reads about a condition that is not met. */
const sentences: { readonly [K in EFunctionOpenType]?: (message: string, value: number, value2: number) => string } = {
  [EFunctionOpenType.STAGE]: message => LocaleFormat('home_open_tip_2', message),
  [EFunctionOpenType.VIP_LEVEL]: message => LocaleFormat('recruit_campExchange_vip2', message),
  [EFunctionOpenType.LEVEL]: message => LocaleFormat('common_function_openlevel', message),
  [EFunctionOpenType.GUILD_LEVEL]: message => LocaleFormat('kunLun_8', message),
  [EFunctionOpenType.CLIMB_LAYER]: message => LocaleFormat('shop_item_lock_tips2', message),
  [EFunctionOpenType.ENDLESS_TOWER]: (_, value, value2) =>
    LocaleFormat('home_open_tip_22', dal.endlessTower.getEndlessTowerLayerName(value, value2, { isText: true })),
  [EFunctionOpenType.ROLE_QUALITY]: (_, value, value2) =>
    LocaleFormat('common.function.23', getRoleQualityName(value), value2),
};

/** Tests one condition. With `tips` the message is a whole sentence, also when the condition holds. */
export function checkCondition(type: EFunctionOpenType, value: number, value2 = 0, tips = false): Verdict {
  const isOpen = isMet({ type, value, value2 }, ownStanding, dal.tploader);
  const message = kindHasMessage(type, isOpen) ? (words[type]?.(value, value2) ?? String(value)) : '';
  if (!tips) return { isOpen, message };
  const sentence = sentences[type]?.(message, value, value2);
  return { isOpen, message: sentence ?? LocaleFormat(`common.function.${type}`, message) };
}
