import { EClimbType, EFunctionOpenType } from '#enums';
import { models } from '../models';
import { Locale, LocaleFormat } from '../text/Locale';
import { timestampMs, zeroTime } from '../time/serverTime';

const DAY = 24 * 60 * 60 * 1000;

/** Whether something is open for the player, and why not. */
export interface Verdict {
  isOpen: boolean;
  message: string;
}

type Test = (value: number, value2: number) => Verdict;

const verdict = (isOpen: boolean, message: string | number = ''): Verdict => ({ isOpen, message: String(message) });

/** Campaign stage that the player stands at. */
const currentStageId = () => models.fight.currentMapStageData?.infos[0]?.stageId ?? 0;

function climbedLayer(): number {
  const climbId = models.climb.getClimbInfoByType(EClimbType.BUZHOU)?.climbId ?? 0;
  return models.tploader.climbTpl.getTplById(climbId)?.layer() ?? 0;
}

function passCardRuns(id: number): boolean {
  const card = models.recharge.getPassCardInfo(id);
  return card !== undefined && card.beginTime !== -1 && card.endTime > timestampMs();
}

function towerReached(level: number, layers: number): boolean {
  const tower = models.endlessTower.endlessTowerInfo;
  if (!tower) return false;
  return tower.level > level || (tower.level === level && tower.layerIdList.length >= layers);
}

/** How many roles have at least this quality. */
const rolesOfQuality = (quality: number) =>
  [...models.role.getAllRoleInfo().values()].filter(role => role.info.quality >= quality).length;

/** Kinds without a test always hold. */
const tests: { readonly [K in EFunctionOpenType]?: Test } = {
  [EFunctionOpenType.TYPE1](id) {
    const stage = models.tploader.stageDataTpl.getStageDataTpl(id);
    return stage
      ? verdict(currentStageId() >= stage.id(), stage.stagename() ?? '')
      : verdict(false, Locale('关卡未找到'));
  },
  [EFunctionOpenType.TYPE2]: value => verdict(models.session.vipLevel >= value, value),
  [EFunctionOpenType.TYPE3]: value => verdict((models.session.playerInfo?.level ?? 0) >= value, value),
  [EFunctionOpenType.TYPE4]: value => verdict((models.guild.myGuildInfo?.level ?? -1) >= value, value),
  [EFunctionOpenType.TYPE7](value) {
    const openDay = zeroTime(models.session.playerInfo?.openTime ?? 0, 0);
    return verdict(timestampMs() - openDay >= (value - 1) * DAY, Locale('开服天数未达标'));
  },
  [EFunctionOpenType.TYPE8]: value => verdict(climbedLayer() >= value, value),
  [EFunctionOpenType.TYPE14]: value =>
    verdict(models.miniGame.stageIds.includes(value), Locale(models.tploader.miniGameStageTpl.getTpl(value).name())),
  [EFunctionOpenType.TYPE16](value) {
    const isOpen = (models.session.playerInfo?.registDay ?? 0) >= value;
    return verdict(isOpen, isOpen ? '' : Locale('register.day.error'));
  },
  [EFunctionOpenType.TYPE18]: value => verdict(passCardRuns(value)),
  [EFunctionOpenType.TYPE21]: value => verdict((models.session.playerInfo?.rechargeMax ?? 0) / 100 >= value),
  [EFunctionOpenType.TYPE22]: (value, value2) => verdict(towerReached(value, value2), `${value}-${value2}`),
  [EFunctionOpenType.TYPE23]: (value, value2) => verdict(rolesOfQuality(value) >= value2),
  [EFunctionOpenType.TYPE25]: value => verdict(value !== 0),
};

/** What a player reads about a condition that is not met. */
const sentences: { readonly [K in EFunctionOpenType]?: (message: string, value: number, value2: number) => string } = {
  [EFunctionOpenType.TYPE1]: message => LocaleFormat('home_open_tip_2', message),
  [EFunctionOpenType.TYPE2]: message => LocaleFormat('recruit_campExchange_vip2', message),
  [EFunctionOpenType.TYPE3]: message => LocaleFormat('common_function_openlevel', message),
  [EFunctionOpenType.TYPE4]: message => LocaleFormat('kunLun_8', message),
  [EFunctionOpenType.TYPE8]: message => LocaleFormat('shop_item_lock_tips2', message),
  [EFunctionOpenType.TYPE22]: (_, value, value2) =>
    LocaleFormat('home_open_tip_22', models.endlessTower.getEndlessTowerLayerName(value, value2, { isText: true })),
  [EFunctionOpenType.TYPE23]: (_, value, value2) =>
    LocaleFormat('common.function.23', models.role.getRoleQualityName(value), value2),
};

/** Tests one condition. With `tips` the message is a whole sentence, also when the condition holds. */
export function checkCondition(type: EFunctionOpenType, value: number, value2 = 0, tips = false): Verdict {
  const { isOpen, message } = tests[type]?.(value, value2) ?? verdict(true);
  if (!tips) return { isOpen, message };
  const sentence = sentences[type]?.(message, value, value2);
  return { isOpen, message: sentence ?? LocaleFormat(`common.function.${type}`, message) };
}
