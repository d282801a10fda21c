import type { Player } from '../frame/Player';
import type { InRealm } from '../frame/state';
import type { Schedule } from './schedules';

/** Work that waits for its time. */
export interface Task {
  /** Of the moment. */
  readonly name: string;
  /** What an alarm was set for. */
  readonly id: number;
  /** How many slices of it are done. */
  slice: number;
}

/** Something that happens to a realm or to a player by the clock. */
export interface Moment<Owner> {
  /** Alarms have none. */
  readonly schedule?: Schedule;
  /** Only alarms have one. */
  readonly name?: string;
  /** Does one slice, and tells whether there is more to do. */
  readonly work: (owner: Owner, task: Task) => boolean;
}

/** `at(daily('22:00'), settle)` */
export const at = <Owner>(schedule: Schedule, work: (owner: Owner) => void): Moment<Owner> => ({
  schedule,
  work: owner => {
    work(owner);
    return false;
  },
});

/** Long work: it is called with 0, 1, 2 … while it answers that there is more. Each slice is saved by itself. */
export const inSlices = (schedule: Schedule, work: (realm: InRealm, slice: number) => boolean): Moment<InRealm> => ({
  schedule,
  work: (realm, { slice }) => work(realm, slice),
});

/** A single moment. `id` tells several of a kind apart: a guild, a building. */
export interface Alarm<Owner> extends Moment<Owner> {
  /** Takes the place of an earlier one with that id. */
  set(owner: Owner, time: number, id?: number): void;
  cancel(owner: Owner, id?: number): void;
}

/** Where alarms are written down. */
interface AlarmList<Owner> {
  setAlarm(owner: Owner, name: string, id: number, time: number): void;
  cancelAlarm(owner: Owner, name: string, id: number): void;
}

const alarmIn =
  <Owner>(listOf: (owner: Owner) => AlarmList<Owner>) =>
  (name: string, work: (owner: Owner, id: number) => void): Alarm<Owner> => ({
    name,
    work: (owner, { id }) => {
      work(owner, id);
      return false;
    },
    set: (owner, time, id = 0) => listOf(owner).setAlarm(owner, name, id, time),
    cancel: (owner, id = 0) => listOf(owner).cancelAlarm(owner, name, id),
  });

/** `const handOverEnds = realmAlarm('handOver', (realm, guildId) => …)`. The name is stored, like that of a state. */
export const realmAlarm = alarmIn<InRealm>(({ server }) => server.calendar.realms);

/** For `trailingMoments`. */
export const trailingAlarm = alarmIn<InRealm>(({ server }) => server.calendar.trailing);

export const playerAlarm = alarmIn<Player>(({ server }) => server.calendar.players);

export interface Expiry extends Moment<Player> {
  /**
   * Sets the alarm for the next end. Call this when the whole state is pushed: then the end of whatever lasts for a day
   * is noticed in time.
   */
  watch(player: Player): void;
}

/** For things that last for a time: does its work at each of their ends. An end of 0 or -1 never comes. */
export function playerExpiry(
  name: string,
  endsOf: (player: Player) => readonly number[],
  work: (player: Player) => void,
): Expiry {
  const alarm = playerAlarm(name, player => {
    work(player);
    watch(player);
  });
  function watch(player: Player): void {
    const next = endsOf(player).filter(end => end > player.server.now());
    if (next.length > 0) alarm.set(player, Math.min(...next));
  }
  return { ...alarm, watch };
}
