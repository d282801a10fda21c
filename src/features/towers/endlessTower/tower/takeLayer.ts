import { setBattleConfigEndlessTower } from '#battle/fightTypes/endlessTower';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import {
  EEndlessTowerConditionType as Condition,
  EFightType,
  EWindowType,
  EEndlessTowerLayerType as Kind,
} from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import { conditionOf, EEndlessTowerSignLockState, type LayerLock, offersRoles } from '../rules';

/** What the grade still asks of the player; empty when nothing. */
export function conditionText(): string {
  const { level, unmetCondition } = dal.endlessTower.endlessTowerInfo;
  if (unmetCondition === undefined) return '';
  const value = conditionOf(dal.tploader, level, unmetCondition);
  if (unmetCondition === Condition.POWER) return LocaleFormat('endlessTower.condition.power', FormatCommonNum(value));
  const stage = dal.tploader.stageDataTpl.getStageDataTpl(value);
  return LocaleFormat('endlessTower.condition.stage', stage?.stagename() ?? '');
}

/** Why a layer cannot be taken; empty when it can. */
export function lockText(lock: LayerLock): string {
  const unmet = conditionText();
  if (unmet || lock.state !== EEndlessTowerSignLockState.LOCK) return unmet;
  const { waitsFor } = lock;
  if (typeof waitsFor === 'string') return Locale(`endlessTower.lock.tips.${waitsFor}`);
  return LocaleFormat(`endlessTower.lock.tips.other${waitsFor.length || ''}`, ...waitsFor);
}

/** What a tap on an open layer leads to. */
export function takeLayer(row: tpl.EndlessTowerTpl): void {
  const tower = dal.endlessTower;
  const isPowerReach = tower.endlessTowerInfo.myPower >= row.monsterPower();
  const kind = row.layerType();
  const claim = (roleId?: number) => tower.sendEndlessTowerLayerRewardRequest(row.id(), roleId);
  if (!isPowerReach && offersRoles(row)) {
    tower.evtTowerLayerRewardFail.trigger(row.id());
  } else if (!isPowerReach || kind === Kind.BATTLE) {
    dal.battle.openBattle(EFightType.ENDLESS_TOWER, setUp => setBattleConfigEndlessTower(setUp, row, isPowerReach));
  } else if (kind === Kind.RECRUIT) {
    WindowKit.instance.OpenWindow(EWindowType.ENDLESS_TOWER_SUPPORT, row);
  } else if (kind === Kind.REWARD) {
    const id = row.monster(0) ?? 0;
    const callback = (roleIds: number[]) => {
      if (roleIds[0]) claim(roleIds[0]);
      else console.warn('找不到宝箱奖励', id, roleIds);
    };
    WindowKit.instance.OpenWindow(EWindowType.NewRoleJoin, { id, isGiftId: true, callback });
  } else {
    claim();
  }
}
