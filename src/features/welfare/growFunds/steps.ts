import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EGrowFundType } from '#enums';
import type { FundOpenState } from './GrowFunds';

/** The funds that have a tab. The second growth fund appears in that of the first. */
export const GROW_FUNDS = [EGrowFundType.GROW, EGrowFundType.ROLE, EGrowFundType.INVEST] as const;

export type GrowFund = (typeof GROW_FUNDS)[number];

/** A step of a fund, as the player stands now. */
export interface GropUpFundItemInfo {
  readonly tpls: tpl.GrowFundTpl | tpl.GrowFundTplV1;
  /** Whether it was claimed. */
  readonly drawState: boolean;
  readonly currentStage: number;
}

export function openStateOf(type: GrowFund): FundOpenState {
  const { privilege } = dal;
  if (type === EGrowFundType.GROW) return privilege.funds.getGrowOpenState();
  return type === EGrowFundType.ROLE ? privilege.funds.getRoleOpenState() : privilege.funds.getInvestOpenState();
}

/** None for a fund that is not offered. */
export function stepsOf({ info }: FundOpenState): GropUpFundItemInfo[] {
  if (!info) return [];
  const rows = dal.privilege.funds.rowsOf(info);
  return rows.map(tpls => ({ tpls, drawState: info.ids.includes(tpls.id()), currentStage: info.progress }));
}

export const isReached = ({ tpls, currentStage }: GropUpFundItemInfo): boolean => tpls.stageId() <= currentStage;
