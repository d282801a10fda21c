import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { EFormationType, EStageType } from '#enums';
import { GuideReports } from '#ui/guide/reports';
import { type StageWave, stageWaves } from '../rules/enemies';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';
import { npcRole } from '../setup/npcRoles';
import { showCampaignOffers } from './campaignOffers';

/** In place of a stage's id: the first one that is not yet cleared, fought through its object on the map. */
export const NEXT_STAGE = 0;

function stageRow(stageId: number) {
  const row = dal.tploader.stageDataTpl.getStageDataTpl(stageId);
  if (!row) console.warn('找不到stageDataTpl', stageId);
  return row;
}

function setWave(setUp: BattleCreateInfo, { formationType, npcIds, bossSlot, showsBoss, power }: StageWave): void {
  setUp.bossIdxMap.set(formationType, bossSlot);
  setUp.setFormationByNpcIdList(formationType, npcIds, power);
  const boss = showsBoss && npcIds[bossSlot] ? npcRole(npcIds[bossSlot]) : undefined;
  if (boss) setUp.showBossRoleInfoMap.set(formationType, boss);
}

export function setBattleConfigPve(setUp: BattleCreateInfo, stageId = NEXT_STAGE): void {
  const row = stageRow(stageId || dal.fight.nextStageId);
  if (!row) return;
  if (row.type() === EStageType.BOSS) setUp.fightMusic = 'fight_boss';
  const waves = stageWaves(row);
  setUp.formationTypeList = waves.length > 0 ? waves.map(wave => wave.formationType) : [EFormationType.MAIN];
  const chapter = dal.tploader.stageMapInfoTpl.getStageMapInfoTplById(row.mapid());
  if (!chapter) {
    console.warn('找不到tpl.StageMapInfoTpl', row.id());
    return;
  }
  setUp.setBattleBg(chapter.mapId());
  setUp.battleTitleName = LocaleFormat('common_stage', ` ${row.stagename()}`);
  for (const wave of waves) setWave(setUp, wave);
  setUp.battleParam = { stageId };
}

function startNextStage(): boolean {
  const place = stageRow(dal.fight.nextStageId)?.stageid();
  if (place === undefined) return false;
  const object = dal.stageMap.mapData?.getObjectByStageId(place);
  if (object) dal.stageMap.sendUpdateExperienceEventRequest(object.id);
  else console.warn('找不到MapCreature', place);
  return object !== undefined;
}

export const pve: FightType = {
  hasStars: true,
  start({ battleParam }) {
    if (!battleParam) return false;
    return battleParam.stageId ? dal.battle.sendChallengeStage(battleParam.stageId) : startNextStage();
  },
  onBegin({ battleParam }) {
    if (battleParam?.stageId === NEXT_STAGE) GuideReports.reportStage(dal.fight.nextStageId, 'battle', 'enter');
  },
  refresh: showCampaignOffers,
};
