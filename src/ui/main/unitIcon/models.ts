import { dal } from '#core/dal';
import type { Event } from '#core/Event';
import type { EMenuFrameTabType, ERankType } from '#enums';

interface SeasonInfo {
  readonly groupId: number;
  readonly crossId: number;
  readonly type: number;
}

/** What the icons ask of the models behind them. */
interface Models {
  readonly guild: { readonly myGuildInfo?: object | null };
  readonly stageMap: { readonly onChangGainWays: Event<[tab: EMenuFrameTabType]> };
  readonly godFight: {
    readonly godFightInfo?: object | null;
    getCurrentSeasonStep(asTab: boolean): number;
    getMySesonInfo(step: number): SeasonInfo | undefined;
    onApplyGodFightGroupInfo(groupId: number, crossId: number, type: number, flag: boolean): void;
  };
  readonly demonBoss: {
    readonly DemonDataSc?: { readonly bossId: number };
    readonly evtDemonBossDataUpdate: Event;
    onApplyGetDemoRequest(): void;
  };
  /** Still to come. */
  readonly equipBoss: { GetEquipBossReq?(): void };
  readonly rank: { openRankInfoV2(type: ERankType): void };
  readonly era: { readonly evtEarCharacterUpdate: Event; applyGetEraStageMsg(): void };
  readonly shop: { readonly evtGetShopMsg: Event; GetShopRequest(): void };
  readonly preachArea: { getPreachAreaRequest(): void };
}

export const models = dal as unknown as Models;
