import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { parseRewardItemList, type RewardItem, resource } from '#core/text/rewards';
import { EHeadResType } from '#enums';

type Tables = Pick<TableSet, 'stageDataTpl' | 'stageMapInfoTpl'>;

/** What the server says of a stage's chest. */
export enum ChestStatus {
  EARNED = 1,
  CLAIMED = 2,
}

export const isLastOfChapter = ({ stageDataTpl }: Tables, stage: tpl.StageDataTpl): boolean =>
  stage.stageid() === stageDataTpl.getCurrentMapLastStageId(stage.mapid());

/** The tiled map on which somebody goes on who has passed that stage: the last one, where the road has ended. */
export function mapAfter({ stageDataTpl, stageMapInfoTpl }: Tables, stageId: number): number {
  const stage = stageDataTpl.getStageDataTpl(stageId + 1) ?? stageDataTpl.getStageDataTpl(stageId);
  return stageMapInfoTpl.getStageMapInfoTplById(stage?.mapid() ?? 0)?.mapId() ?? 0;
}

/** What the first win at a stage pays. */
export const firstPrize = (stage: tpl.StageDataTpl): RewardItem[] => [
  resource(EHeadResType.COIN, stage.money()),
  resource(EHeadResType.EXP, stage.exp()),
  resource(EHeadResType.ROLEEXP, stage.roleExp()),
  ...parseRewardItemList(stage.drop() ?? ''),
];
