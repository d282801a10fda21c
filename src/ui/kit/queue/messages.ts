/*
 * Defines the messages that the popup queues carry: each class ties one `EMessageType` to the data
 * that its popup needs. A feature constructs a message and pushes it to `dal.mq` or `dal.typeMQ`;
 * when its turn comes, `dispatch` looks up the entry for its type and hands over the whole message
 * or some of its fields. The field names are therefore a contract with `dispatch` and with the
 * windows that read them. Classes without a constructor carry nothing, as the type alone decides
 * what comes up.
 */
import type { tpl } from '#config/schema';
import type { RewardItem } from '#core/text/rewards';
import type { Vec2 } from '#engine';
import type { ECampType, EQualityType, ERankType, ESevenDayType, EWindowType } from '#enums';
import type { ActInfo } from '#protocol/actInfoV2';
import type { DemonRankPrizeResp, DemonService } from '#protocol/demon';
import type { RechargeService } from '#protocol/recharge';
import type { MessageOf } from '#protocol/wire';
import type { GodWareInfo } from '#roles/records';
import { EMessageType } from './EMessageType';
import { messageOf } from './MessageBase';

/** What was gained; the last three are a role's. */
export interface GainedItem extends RewardItem {
  readonly quality?: EQualityType;
  readonly camp?: ECampType;
  readonly instanceId?: number;
}

export interface GainResult {
  readonly items: readonly GainedItem[];
  readonly simple: boolean;
}

export class MessageGainReward extends messageOf(EMessageType.GAIN_REWARD) {
  constructor(readonly result: GainResult) {
    super();
  }
}

/** A purchase is complete. */
export class MessageGainRecharge extends messageOf(EMessageType.GAIN_RECHARGE) {
  /**
   * The type is derived from the protocol's `RechargeComplete`, so a change to the rewards there
   * reaches the readers of `result` through the type checker.
   */
  constructor(readonly result: MessageOf<typeof RechargeService, 'RechargeComplete'>['rewards']) {
    super();
  }
}

export class MessageGainFrame extends messageOf(EMessageType.GAIN_FRAME) {
  constructor(readonly id: number) {
    super();
  }
}

export class MessageGainNewRoleReward extends messageOf(EMessageType.GAIN_ROLE) {
  constructor(readonly result: unknown) {
    super();
  }
}

/** The guild votes about its leader, or the league about its own. */
export class MessageGuildVoteRequest extends messageOf(EMessageType.GUILD_VOTE) {
  constructor(readonly arg: { readonly league: boolean }) {
    super();
  }
}

export class MessageDemonAllBossDamage extends messageOf(EMessageType.DEMON_BOSS_ALLREWARD) {
  constructor(readonly result: MessageOf<typeof DemonService, 'DemonDamagePrizeResp'>) {
    super();
  }
}

export class MessageDemonBossRankDamage extends messageOf(EMessageType.DEMON_BOSS_RANK) {
  constructor(readonly result: DemonRankPrizeResp) {
    super();
  }
}

export class MessageFunctionOpen extends messageOf(EMessageType.FUNCTION_OPEN) {
  constructor(readonly data: readonly tpl.FunctionOpenTpl[]) {
    super();
  }
}

/**
 * In the typed queue a newer one replaces the one that still waits, as for all types in `RENEWED`.
 */
export class MessageGodFightPopWindow extends messageOf(EMessageType.GODFIGHT_POPWINDOW) {}

export class MessageGodFightResultWindow extends messageOf(EMessageType.GODFIGHT_RESULT) {}

export class MessageGodFightGuess extends messageOf(EMessageType.GODFIGHT_GUESS) {}

/**
 * The window does not get the message itself but `{ id: data }`, and all other windows are closed
 * for it.
 */
export class MessageMapOpenBoxWindow extends messageOf(EMessageType.MAP_OPEN_BOX) {
  /** `data` is the item id of the box. */
  constructor(readonly data: number) {
    super();
  }
}

export class MessageOpenStageBox extends messageOf(EMessageType.STAGE_BOX) {
  /** `id` is the map's. */
  constructor(readonly id: number) {
    super();
  }
}

/**
 * With `onlyShowAdd` the rolling total stays hidden and just the difference shows: 99 to 100 then
 * reads as an up mark and 1.
 */
export class MessagePowerUp extends messageOf(EMessageType.POWER_UP) {
  constructor(
    readonly oldPower: number,
    readonly newPower: number,
    readonly onlyShowAdd = false,
  ) {
    super();
  }
}

/**
 * The window gets `info` under the name `godWareInfo`, and the message itself as `vote`.
 */
export class MessageSkyBookUpgrade extends messageOf(EMessageType.SKY_BOOK_UPGRADE) {
  constructor(
    readonly info: GodWareInfo,
    readonly oldLevel: number,
  ) {
    super();
  }
}

/** An activity is open for the first time. */
export class MessageGuiGuFreely extends messageOf(EMessageType.GUI_GU_FREELY_FIRST) {
  constructor(readonly info: ActInfo) {
    super();
  }
}

export class MessageMarquee extends messageOf(EMessageType.MARQUEE) {
  constructor(readonly msg: string) {
    super();
  }
}

export class MessageLunjiantaiNotice extends messageOf(EMessageType.ZONG_MEN_LUN_JIAN_TAI) {}

/**
 * Carries no end time: `dispatch` reads that from the model when the notice comes up, so a long
 * wait in the queue cannot make it stale.
 */
export class MessageLegendArenaNotice extends messageOf(EMessageType.LEGEND_ARENA) {}

export class MessageLingShiNoEnoughNotice extends messageOf(EMessageType.LING_SHI_NO_ENOUGH) {}

export class MessageVipUpgrade extends messageOf(EMessageType.VIP_UPGRADE) {
  /** `lv` is the new level. */
  constructor(readonly lv: number) {
    super();
  }
}

export class MessageSevenDayOpen extends messageOf(EMessageType.SEVEN_FIRST_OPEN) {
  constructor(readonly type1: ESevenDayType) {
    super();
  }
}

export class MessageMapLevelStageInfo extends messageOf(EMessageType.MAP_LEVEL_STAGE_INFO) {
  constructor(readonly mapId: number) {
    super();
  }
}

/**
 * `dispatch` passes the whole message as `{ data }`, so the window finds this payload one level
 * deeper, at `data.data`.
 */
export class MessageGodFightNoticeInfo extends messageOf(EMessageType.GODFIGHT_MATCH_NOTICE) {
  constructor(readonly data: unknown) {
    super();
  }
}

/**
 * Not among the renewed types: two of these wait side by side, and the older one comes first.
 */
export class MessageDayOpenFirstRecharge extends messageOf(EMessageType.FIRST_RECHARGE_VIEW_DAY) {}

export class MessageGodFightAdvertisement extends messageOf(EMessageType.GODFIGHT_ADVERTISEMENT) {}

export class MessageAutoResult extends messageOf(EMessageType.AUTO_FIGHT_RESULT) {}

/** A rank list has opened; `pos` is the place of its entry on the screen. */
export class MessageTopRankOpen extends messageOf(EMessageType.TOP_RANK_POP) {
  constructor(
    readonly data: ERankType,
    readonly pos: Vec2,
  ) {
    super();
  }
}

/**
 * Adds to the count of popups in a row, but is not itself held back when the row is full.
 */
export class MessageTopRank extends messageOf(EMessageType.TOP_RANK) {}

/**
 * Dropped, not postponed, if the registration window is open when its turn comes.
 */
export class MessageLeagueAD extends messageOf(EMessageType.LEAGUE_AD_VIEW) {}

/** Queued by `offer`. */
export class MessageOffer extends messageOf(EMessageType.OFFER) {
  /**
   * `window` also identifies the offer: while one waits, `offer` queues no second for the same
   * window. `isDue` takes the place of the base's check, so each offer brings its own condition.
   */
  constructor(
    readonly window: EWindowType,
    override readonly isDue: () => boolean,
  ) {
    super();
  }
}
