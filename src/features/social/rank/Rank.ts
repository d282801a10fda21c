import { CompBase } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Server } from '#core/net/Server';
import type { ERankType } from '#enums';
import { type GetRankInfoV2, RankV2Service, type RankValInfo, type RankWarnTip } from '#protocol/rankV2';

/** A list of the rank hall, and the function that opens it. */
export interface RankBox {
  readonly rankType: ERankType;
  readonly functionId: number;
}

export class Rank extends CompBase {
  /** A gained frame has landed on the player's head. */
  readonly evtRankFlyOver = new Event(this);
  rankV2Service!: RankV2Service;
  readonly topRankBaseConfigDatas: readonly RankBox[] = [];
  /** The entries of the rank hall; `openCondition` is the function that opens one. */
  readonly topRankConfigDatas: readonly { readonly rankId: ERankType; readonly openCondition: number }[] = [];
  topRankInfo: { readonly grade: number } | undefined;
  readonly evtRankUpdate = new Event(this);
  readonly eventTopRankUpdate = new Event(this);
  readonly eventTopRankUpdate1 = new Event(this);
  readonly evtTopRankWarnTips = new Event(this);
  /** Who is closing in on the player's place. */
  readonly topRankWarnTips = new Map<ERankType, RankWarnTip>();

  override onServerConnect(server: Server): void {
    this.rankV2Service = new RankV2Service(server);
  }

  openRankInfoV2(_type: ERankType, _page = 1): void {}

  /** The player's own standing. */
  getRankVals(_type: ERankType): RankValInfo | undefined {
    return undefined;
  }

  getAllRankVals(): readonly RankValInfo[] {
    return [];
  }

  applyRankVals(_types: readonly ERankType[]): void {}

  getRankInfo(_type: ERankType, _page = 1): GetRankInfoV2 | undefined {
    return undefined;
  }
}
