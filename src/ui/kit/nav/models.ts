import { dal } from '#core/dal';
import type { Event, Event1 } from '#core/Event';
import type { EActivityType, EClimbType, EMenuFrameTabType } from '#enums';
import type { GetActDataResp } from '#protocol/activity';

/** What navigation asks of the features' models. Those with a question mark are still to come. */
interface Models {
  readonly fight: { readonly evtCurrentMapDataUpdate?: Event };
  readonly endlessTower: { readonly evtEndlessTowerInfoUpdate?: Event };
  readonly climb: {
    readonly evtClimbInfoUpdate?: Event;
    GetClimbStatusRequest(): void;
    getOpenInfo(type: EClimbType): boolean;
  };
  readonly stageMap: {
    /** Asks the main screen for a tab, and tells that it shows it. */
    readonly onChangGainWays: Event1<EMenuFrameTabType>;
    readonly onChangGainWaysFinish: Event1<EMenuFrameTabType>;
  };
  readonly guild: { readonly myGuildInfo?: object | null };
  readonly arena: { readonly evtFightCenterUpdate: Event; fightCenter(): void };
  readonly activityV2: { getActivityForType(type: EActivityType): { readonly id: number } | undefined };
  readonly activity: { readonly evtActivityInfoEvent: Event1<GetActDataResp>; onGetActDataReq(id: number): void };
}

export const models = dal as unknown as Models;
