import type { Standing } from '#core/opening/Standing';
import type { BenefitRule } from '#core/opening/sumBenefits';
import type { RewardItem } from '#core/text/rewards';
import type { EActivityType, EFormationType, EnumVipBenefitCode, ERankType, ErrorCode } from '#enums';
import type { FightCenterInfo } from '#protocol/arena';
import type { Draft } from '#protocol/wire';
import type { Bonus } from '#roles/rules/Bonus';
import type { Grown } from '#roles/rules/Grown';
import type { Moment } from '../calendar/moments';
import type { ActivityKind } from '../features/activities/ActivityKind';
import type { Guild } from '../features/guild/hall/guilds';
import type { WarResult } from '../features/leagueWar/match/ending';
import type { LineUp } from '../features/roles/lineUps';
import type { Payment, Sale } from '../features/shop/purchases/sells';
import type { Side } from '../fights/Side';
import type { OwnedRole } from '../owned/roles';
import type { Board, RankList } from '../ranks/RankList';
import type { Notice } from '../rules/announce';
import type { TaskList } from '../tasks/TaskList';
import type { Content } from './Content';
import type { Player } from './Player';
import type { InRealm, MadeUpState } from './state';

/** Pushes the whole state of a feature. */
export type Push = (occasion: PushOccasion) => void;

/** A login or a reconnect; or midnight or a moved clock, which find the player in the middle of something. */
export type PushOccasion = 'arrival' | 'clock';

export interface RunningActivity {
  /** The id of this run, which the client's requests name. */
  readonly id: number;
  /** The id of the activity's row. */
  readonly actId: number;
  readonly type: EActivityType;
}

/** All that the server asks of a feature. Features learn through these hooks what others do, without importing them. */
export interface Feature {
  // The player comes and goes
  /**
   * Answers a player's requests, from the login until the connection is lost. What it returns is called after each
   * login and reconnect, at midnight, and when the clock was moved.
   */
  serve?(player: Player): Push | void;
  /** Gives a player who has just been made what everybody begins with. */
  onNewPlayer?(player: Player): void;
  /** The player logs in, and has heard nothing yet. A reconnect is no login. */
  onLogin?(player: Player): void;
  /**
   * The player is about to be deleted: takes them out of what the realm keeps. `forgetPlayer` finds copies of the name by
   * the id beside them.
   */
  onPlayerRemoved?(player: Player): void;

  // Time
  /** What happens to each realm by the clock. */
  realmMoments?(content: Content): readonly Moment<InRealm>[];
  /**
   * Long work that happens to each realm by the clock, but that the world does not wait for: time goes on, and the work
   * follows.
   */
  trailingMoments?(content: Content): readonly Moment<InRealm>[];
  /** What happens to each player by the clock, here or away. */
  playerMoments?(content: Content): readonly Moment<Player>[];
  /** Makes the feature an activity. The server then keeps its runs, tasks, days and gifts. */
  readonly activity?: ActivityKind;
  /** The activities that run for the player now. */
  runningActivities?(player: Player): readonly RunningActivity[];

  // Deeds, benefits, opening
  /** Hears that a count or a highest value of the player has moved. */
  onDeed?(player: Player, trigger: number): void;
  /** Whether the player has done all deeds of a kind that there are for today. */
  isUsedUp?(player: Player, trigger: number): boolean;
  /** Its tasks, one list for each kind. */
  readonly taskLists?: readonly TaskList[];
  /** Hears of things that the player has just been given, by anybody. */
  onGain?(player: Player, things: readonly RewardItem[]): void;
  /** The rules by which it grants the player a benefit now. */
  benefits?(player: Player, code: EnumVipBenefitCode): Iterable<BenefitRule | null>;
  /** The player has bought a card, whose benefits hold from now on. */
  onCardBought?(player: Player): void;
  /** How far the player has come in this feature, where the opening of functions depends on it. */
  standing?(player: Player): Partial<Standing>;

  // Money
  /** What it sells for money, each made by `sells`. */
  readonly sales?: readonly Sale[];
  /** The player has paid money for something, of any feature. Vouchers and free gifts are no payments. */
  onPaid?(player: Player, payment: Payment): void;

  // Roles and line-ups
  /** What it adds to each of the player's roles, on screens and in every fight. After a change: `pushPower`. */
  roleBonus?(player: Player): (role: OwnedRole) => Bonus;
  /** Roles may have come, gone or grown, and the power is about to be worked out anew. */
  onRolesChanged?(player: Player): void;
  /** The refusal for a role that it keeps busy, which is then neither dismissed nor reborn. */
  whyBusy?(player: Player, role: OwnedRole): ErrorCode | undefined;
  /** Hears the player's power whenever it has been worked out anew. */
  onPower?(player: Player, power: number): void;
  /** A role is about to go: takes back what the feature has put on it, and answers what the player gets for that. */
  onRoleRemoved?(player: Player, role: OwnedRole): readonly RewardItem[];
  /** The roles that it lends to line-ups of a type; their instance ids are below 0. */
  lentRoles?(player: Player, type: EFormationType): readonly (Grown & { readonly instanceId: number })[];
  /** What a joint spell of a line-up brings to its side; nothing when the player has not learned it. */
  jointSpell?(player: Player, id: number): Pick<Side, 'jointSpellId' | 'attributes' | 'skills'> | undefined;
  /** Hears of a line-up that the player has saved, and may still refuse it. */
  onLineUpSaved?(player: Player, lineUp: LineUp, params: readonly number[]): void;

  // Guilds and leagues
  /** Somebody has become a member: a person or a computer-run player. */
  onGuildJoined?(player: Player, guild: Guild): void;
  /** Somebody has left, was expelled, or the guild ends. */
  onGuildLeft?(player: Player, guild: Guild): void;
  /** Its members are gone and its states are about to be deleted: takes it out of what the realm keeps. */
  onGuildDissolved?(guild: Guild): void;
  /** A match of the league war is over; `home` is the realm that opened it. Never refuse here. */
  onWarEnded?(home: InRealm, result: WarResult): void;

  // Other players
  /** The rank lists that it feeds. */
  readonly rankLists?: readonly RankList[];
  /** Its card in the arena centre: times, the own place and the leader. */
  contest?(player: Player): Draft<FightCenterInfo> | undefined;
  /** Somebody has a new value in a list. */
  onScore?(board: Board, type: ERankType): void;
  /** Hears what `announce` has to tell the player's realm. */
  onAnnounce?(player: Player, notice: Notice): void;
  /** A player who is here has another place in a list, by anybody's doing; 0 for none. */
  onPlaceChange?(player: Player, type: ERankType, place: number): void;
  /** Its states that are not stored for computer-run players, but made from their growth. */
  readonly madeUpStates?: readonly MadeUpState[];
}
