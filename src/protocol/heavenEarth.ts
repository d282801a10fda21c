/*
 * Declares the messages that list the seats, show one in detail and challenge for it.
 */
import { PlayerCard } from './records';
import { bool, int32, list, message, service } from './wire';

/**
 * Serves as a row of the list and as the whole detail reply.
 */
export class HeavenEarthSeat extends message({
  /** 1 to 6. */
  id: int32,
  level: int32,
  /** Absent while the seat is empty. */
  player: PlayerCard,
}) {}

export class HeavenEarthInfoRes extends message({
  /** A missing seat is empty. */
  infos: list(HeavenEarthSeat),
}) {}

/**
 * The challenge, 25602, has no message under its number in `on`.
 */
export class HeavenEarthService extends service('HeavenEarthService', {
  send: {
    GetHeavenEarthInfo: [25601, {}, 'repeatable'],
    HeavenEarthChallenge: [25602, { id: int32, levelUp: bool }],
    GetHeavenEarthDetail: [25603, { id: int32 }, 'repeatable'],
  },
  on: {
    HeavenEarthInfoRes: [25601, HeavenEarthInfoRes],
    HeavenEarthDetailRes: [25603, HeavenEarthSeat],
  },
}) {}
