import { CompBase } from '#core/CompBase';
import type { Server } from '#core/net/Server';
import type { ERankType } from '#enums';
import { RankV2Service, type RankValInfo } from '#protocol/rankV2';

/** A list of the rank hall, and the function that opens it. */
export interface RankBox {
  readonly rankType: ERankType;
  readonly functionId: number;
}

export class Rank extends CompBase {
  rankV2Service!: RankV2Service;
  readonly topRankBaseConfigDatas: readonly RankBox[] = [];

  override onServerConnect(server: Server): void {
    this.rankV2Service = new RankV2Service(server);
  }

  openRankInfoV2(_type: ERankType, _page = 1): void {}

  /** The player's own standing. */
  getRankVals(_type: ERankType): RankValInfo | undefined {
    return undefined;
  }
}
