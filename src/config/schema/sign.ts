/*
 * Lays out the rewards for signing in, by round and day, by type and day, or by time online.
 */
import type { ENoviceSignType } from '#enums';
import { dict, enum16, listOf, seconds, table, text, uint32 } from './codec';
import { RewardInfo } from './shared';

export class NormalSignTpl extends table('NormalSignTpl', {
  id: uint32,
  /** From 1. */
  round: uint32,
  days: uint32,
  rewards: listOf(() => RewardInfo),
  /** Text key; read in the last row of a round. */
  des: text,
}) {}

export class NormalSignDict extends dict('NormalSignDict', () => NormalSignTpl) {}

/**
 * Both types share one dict, so a lookup by `day` must also match `type`.
 */
export class NoviceSignTpl extends table('NoviceSignTpl', {
  id: uint32,
  reward: listOf(() => RewardInfo),
  /** 1 the seven days, 2 the hundred draws. */
  type: enum16<ENoviceSignType>(),
  day: uint32,
}) {}

export class NoviceSignDict extends dict('NoviceSignDict', () => NoviceSignTpl) {}

/**
 * `time` is declared as `seconds`, not as a plain `uint32` like `day` above.
 */
export class NoviceSignTimeTpl extends table('NoviceSignTimeTpl', {
  id: uint32,
  reward: listOf(() => RewardInfo),
  /** Online. */
  time: seconds,
}) {}

export class NoviceSignTimeDict extends dict('NoviceSignTimeDict', () => NoviceSignTimeTpl) {}
