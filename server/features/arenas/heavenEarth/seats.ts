import { elements } from '#config/elements';
import { EAttributeType, EFormationType } from '#enums';
import { FIRST_SEAT_LEVEL, SEAT_IDS, seatBonusPercent } from '#features/arenas/heavenEarth/rules';
import type { FightRecordEntry } from '#protocol/fight';
import { HeavenEarthService } from '#protocol/heavenEarth';
import { bestowTitle, withdrawTitle } from '#server/features/main/looks';
import { lineUp, npcs, type Outcome, type Side } from '#server/fights';
import { entryOf } from '#server/fights/PassBook';
import type { Player } from '#server/frame/Player';
import { peopleHere } from '#server/frame/peopleHere';
import { type InRealm, realmState } from '#server/frame/state';
import { cardOf } from '#server/people/cards';
import { fileReport } from '../contest/reports';

export interface Seat {
  readonly id: number;
  level: number;
  /** 0 while it is empty. */
  holderId: number;
}

const RECORDS_KEPT = 5;
const STRENGTHENED = [EAttributeType.BLOOD, EAttributeType.FORCE, EAttributeType.DEFENCE];

export const seats = realmState('seats', (): Seat[] =>
  SEAT_IDS.map(id => ({ id, level: FIRST_SEAT_LEVEL, holderId: 0 })),
);

/** The latest wins at a seat, the oldest first. */
export const recordsOf = (home: InRealm, id: number) =>
  realmState(`seatRecords/${id}`, (): FightRecordEntry[] => [])(home);

export const findSeat = (home: InRealm, id: number): Seat | undefined => seats(home).find(seat => seat.id === id);

export const seatOf = (player: Player): Seat | undefined => seats(player).find(seat => seat.holderId === player.id);

const holderOf = ({ server }: InRealm, { holderId }: Seat) => (holderId ? server.player(holderId) : undefined);

const titleOf = ({ server }: InRealm, { id }: Seat): number => server.content.heavenEarthGroupTpl.getTpl(id)!.title();

function strengthened(side: Side, level: number): Side {
  const factor = 1 + seatBonusPercent(level) / 100;
  const slots = side.slots.map(
    fighter =>
      fighter && {
        ...fighter,
        attributes: fighter.attributes.map(
          ([id, value]) => [id, STRENGTHENED.includes(id) ? value * factor : value] as const,
        ),
      },
  );
  return { ...side, slots };
}

export function guardOf({ server: { content } }: InRealm, id: number, level: number): Side {
  return strengthened(npcs(content, elements(content.heavenEarthTpl.getTplByGroup(id), 'npc')), level);
}

export function defenderOf(home: InRealm, seat: Seat): Side {
  const holder = holderOf(home, seat);
  if (!holder) return guardOf(home, seat.id, seat.level);
  return strengthened(lineUp(holder, EFormationType.MAIN), seat.level);
}

export function vacate(home: InRealm, seat: Seat): void {
  const holder = holderOf(home, seat);
  seat.holderId = 0;
  if (holder) withdrawTitle(holder, titleOf(home, seat));
}

/** The winner leaves any other seat. */
export function sitDown(player: Player, seat: Seat): void {
  const old = seatOf(player);
  if (old) vacate(player, old);
  vacate(player, seat);
  seat.holderId = player.id;
  bestowTitle(player, titleOf(player, seat));
}

export function recordWin(player: Player, { id }: Seat, outcome: Outcome): void {
  fileReport(player.server, recordsOf(player, id), entryOf([player, outcome, { id }]), RECORDS_KEPT);
}

export function seatInfo(home: InRealm, seat: Seat) {
  const holder = holderOf(home, seat);
  return { id: seat.id, level: seat.level, player: holder && cardOf(holder) };
}

/** Always all six: the client fills no empty slot later. */
export function pushSeats(player: Player): void {
  player.service(HeavenEarthService).HeavenEarthInfoRes({ infos: seats(player).map(seat => seatInfo(player, seat)) });
}

export function tellRealm(home: InRealm): void {
  for (const player of peopleHere(home)) pushSeats(player);
}
