import { LINE_UP_STAR, lineUpConditions, meetsConditions } from '#battle/rules/reclaimCondition';
import { elements } from '#config/elements';
import { numbersOf } from '#config/numbers';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { EFightType, EFormationType, ErrorCode } from '#enums';
import { STARS } from '#features/towers/reclaim/rules';
import { ReclaimService } from '#protocol/reclaim';
import { skillsOf } from '#roles/rules/skills';
import { starsOf } from '#server/features/stage/stars';
import { fightMode, lineUp, npcs, type Side } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { gain, toThings } from '#server/owned/things';
import { currentStage, earnStars, starsAt } from './progress';

const bitOf = (star: number): number => 1 << (star - 1);

function fitsStage(content: TableSet, stage: tpl.ReclaimStageDataTpl, { slots }: Side): boolean {
  const rows = slots.flatMap(fighter => (fighter && content.roleTpl.getRoleTpl(fighter.roleId)) ?? []);
  const team = rows.map(row => ({ id: row.id(), camp: row.camp(), outline: row.outline(), genius: row.genius() }));
  return meetsConditions(lineUpConditions(content, stage), team);
}

/** Every win may bring stars; only the first one pays. */
const reclaimFight = fightMode<{ id: number; teamFits: boolean }>(
  EFightType.TYPE_RECLAIM,
  (player, { id, teamFits }, outcome) => {
    const { content } = player.server;
    const stage = content.reclaimStageDataTpl.getReclaimStageDataTpl(id);
    if (!stage || !outcome.isWin) return { id };
    const result = starsOf(content, stage, outcome) | (teamFits ? bitOf(LINE_UP_STAR) : 0);
    const itemlist = starsAt(player, id).length === 0 ? toThings(elements(stage, 'reward')) : [];
    earnStars(
      player,
      id,
      STARS.filter(star => result & bitOf(star)),
    );
    gain(player, itemlist);
    player
      .service(ReclaimService)
      .ReclaimStarsUpdate({ stageId: currentStage(player), stage: { id, status: starsAt(player, id) } });
    return { id, result, itemlist };
  },
);

/** The current stage or a won one. The chapter's skill is cast from beside the field. */
export function challengeStage(player: Player, id: number): void {
  const { content } = player.server;
  const stage = content.reclaimStageDataTpl.getReclaimStageDataTpl(id);
  allow(stage !== null && id <= currentStage(player), ErrorCode.ERROR_PARAMETER);
  const chapter = content.reclaimStageChapterTpl.getReclaimStageChapterTpl(stage.chapterId());
  allow(chapter !== null, ErrorCode.ERROR_CONFIG);
  const own = { ...lineUp(player, EFormationType.RECLAIM), carriedSkills: skillsOf([chapter.spellId()]) };
  const enemy = npcs(content, numbersOf(stage.npc()));
  reclaimFight.begin(player, { id, teamFits: fitsStage(content, stage, own) }, [{ own, enemy }]);
}
