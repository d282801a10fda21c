import type { tpl } from '#config/schema';
import type { EActivityType, EGuiGuFreelyGiftType } from '#enums';
import type { GetActDataResp } from '#protocol/activity';
import type { Draft } from '#protocol/wire';
import type { Player } from '#server/frame/Player';
import type { RankList } from '#server/ranks/RankList';
import type { Prize } from '#server/rules/claims';
import type { Run } from './runs';

/** Which of an activity's task lists, by their `module`, are special. Any other counts from the run's start. */
export interface TaskModules {
  /** Begins anew at midnight. */
  readonly daily?: number;
  /** Has no claim button: each step is paid when it is reached. */
  readonly paidAtOnce?: number;
  /** Only measures progress: its steps do not wait for each other, and a `Line` of the activity pays them. */
  readonly track?: number;
}

/** How an activity differs from the others. A feature names it as its `activity`. */
export interface ActivityKind {
  readonly type: EActivityType;
  readonly functionId: number;
  readonly tasks?: TaskModules;
  /** The gift types that it sells, passes among them. */
  readonly gifts: readonly EGuiGuFreelyGiftType[];
  /** It has login days; `pass` is the gift that opens their paid line. */
  readonly loginDays?: { readonly pass?: EGuiGuFreelyGiftType };
  /** It has a passport, whose experience is gained as the item `notes` and sold in `packs`. Its pass is `HIGH_PASSPORT`. */
  readonly passport?: { readonly notes: number; readonly packs: EGuiGuFreelyGiftType };
  readonly weekCard?: { readonly pass: EGuiGuFreelyGiftType };
  /** At a run's end the list is paid by mail and emptied. `tiersOf` is the `activityId` of the tiers' rows, if not the run's. */
  readonly ranking?: { readonly list: RankList; readonly tiersOf?: number };
  /** Refuses a gift by rules of its own; limit, day and condition are looked at anyway. */
  checkGift?(player: Player, run: Run, row: tpl.GuiGuFreelyGift): void;
  /** Begins its fight: `id` is the row, `slots` are the player's side. */
  challenge?(player: Player, run: Run, id: number, slots: readonly number[]): void;
  /** What was bought and can be claimed, beyond the parts above: the run's end sends it by letter. */
  waitingPaid?(player: Player, run: Run): readonly Prize[];
  /** What its record holds beyond the parts above. */
  record?(player: Player, run: Run): Draft<GetActDataResp>;
}
