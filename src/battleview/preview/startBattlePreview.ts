import { BattleConfig } from '#battle/sim/BattleConfig';
import type { BeginRecord } from '#battle/sim/BeginRecord';
import { faultsOfBegin } from '#battle/sim/checkBeginRecord';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { EFightType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { previewFight } from './previewFight';
import { workbench } from './storage';

function canBeFought(begin: BeginRecord): boolean {
  const sides = new Set(begin.rolelist.map(({ posindex }) => BattleConfig.isSelfGrid(posindex)));
  return sides.size === 2 && faultsOfBegin(begin).length === 0;
}

/** Opens a battle for the workbench's fight, unless one is open already. */
function openWorkbenchBattle(): void {
  const { battle } = dal;
  const setUp = battle.battleCreateInfo;
  battle.removeTypeFightMsgList(EFightType.NODE);
  if (setUp?.fightType === EFightType.NODE && !setUp.isReplay) return;
  battle.openBattle(
    EFightType.NODE,
    fresh => {
      fresh.setBattleBgConfig();
      fresh.speedUnconditional = true;
    },
    true,
  );
}

/** "12" is a record of the campaign, "3:12" one of fight type 3. */
function replayReport(text: string): void {
  const [recordId, fightType = EFightType.PVE] = text.split(':').reverse();
  dal.battle.replayBattleRecordList(Number(fightType) || EFightType.PVE, recordId);
}

/** Starts what stands on the workbench. False when that cannot be fought, which the designer is told. */
export function startBattlePreview(): boolean {
  const { battle } = dal;
  const { isBattlePreviewServerMode } = battle.switches;
  if (isBattlePreviewServerMode && workbench.replayId) {
    replayReport(workbench.replayId);
    return true;
  }
  const isForServer = isBattlePreviewServerMode && workbench.isServerBattle;
  const beginInfo = previewFight(isForServer);
  if (!canBeFought(beginInfo)) {
    Alert.show(Locale('preview.cannotFight'));
    return false;
  }
  openWorkbenchBattle();
  if (isForServer) battle.battleService.ClientDataBattleReq({ beginInfo });
  else battle.playLocalFight(beginInfo);
  return true;
}
