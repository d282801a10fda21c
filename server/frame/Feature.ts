import type { Standing } from '#core/opening/Standing';
import type { BenefitRule } from '#core/opening/sumBenefits';
import type { EnumVipBenefitCode } from '#enums';
import type { Moment } from '../calendar/moments';
import type { Content } from './Content';
import type { Player } from './Player';
import type { InRealm } from './state';

/** Pushes the whole state of a feature. */
export type Push = () => void;

/** All that the server asks of a feature. Features learn of each other's doings through here, and import none for it. */
export interface Feature {
  /**
   * Answers a player's requests, from the login until the line is gone. What it returns is called after each login and
   * reconnect, at midnight, and when the clock was moved.
   */
  serve?(player: Player): Push | void;
  /** What happens to each realm by the clock. */
  realmMoments?(content: Content): readonly Moment<InRealm>[];
  /** What happens to each player by the clock, here or away. */
  playerMoments?(content: Content): readonly Moment<Player>[];
  /** Hears that a count or a highest value of the player has moved. */
  onDeed?(player: Player, trigger: number): void;
  /** The rules by which it grants the player a benefit now. */
  benefits?(player: Player, code: EnumVipBenefitCode): Iterable<BenefitRule | null>;
  /** What it knows of the things that open functions. */
  standing?(player: Player): Partial<Standing>;
}
