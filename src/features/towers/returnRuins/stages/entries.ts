import { npcRow } from '#battle/rules/enemies';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { isPassed, wavesWon } from '../rules';

/** A stage, as the player stands to it. */
export interface StageEntry {
  readonly tplData: tpl.ReturnRuinsStageTpl;
  readonly stageName: string;
  /** The boxes that its sweep brings more than that of the stage before. */
  readonly sweepTime: number;
  /** Waves won, of all. */
  readonly barNow: number;
  readonly barMax: number;
  readonly isPass: boolean;
  /** Its first clear has paid, in this season or an earlier one. */
  readonly isPaid: boolean;
  /** How many stages it lies beyond the current one. */
  readonly ahead: number;
}

export function stageEntries(): StageEntry[] {
  const { returnRuinsStageTpl, returnRuinsWavesTpl } = dal.tploader;
  const { position } = dal.returnRuins;
  const paid = dal.returnRuins.getDrawDataInfo();
  const stages = returnRuinsStageTpl.getReturnRuinsStageTpl();
  return stages.map((stage, index) => {
    const barMax = returnRuinsWavesTpl.getStageAllWaves(stage.id()).length;
    return {
      tplData: stage,
      stageName: LocaleDesc(stage.stageName()),
      sweepTime: stage.boxNum() - (stages[index - 1]?.boxNum() ?? 0),
      barNow: wavesWon(stage.id(), barMax, position),
      barMax,
      isPass: isPassed(stage.id(), position),
      isPaid: paid.includes(stage.id()),
      ahead: stage.id() - position.stageId,
    };
  });
}

export const currentStage = (): StageEntry | undefined => stageEntries().find(({ ahead }) => ahead === 0);

export const bossRoleId = (stage: tpl.ReturnRuinsStageTpl): number =>
  npcRow(dal.tploader, stage.bossId())?.roleId() ?? 0;
