import { EFightType, EFormationType } from '#enums';
import { fightOut, lineUp } from '#server/fights';
import { type InRealm, realmState } from '#server/frame/state';
import { powerOfPlayer } from '#server/owned/power';
import { computerRunPlayers } from '#server/people/computerRun';
import { Dice } from '#server/people/Dice';
import { defenderOf, recordWin, type Seat, seatOf, seats, sitDown } from './seats';

/** The number of computer-run players, the realm's strongest, who try to win a seat. */
const CONTENDERS = 12;
const DAILY_ATTEMPTS = 3;
/** The `rank` of the pyramid's foot. */
const LOWEST_ROW = 3;

/** Nobody contends in a realm where no person has looked at the seats yet. */
export const interest = realmState('seatsInterest', () => ({ isAwake: false }));

/** The last empty seat of the lowest row is left to people. */
function seatsToTry(home: InRealm): Seat[] {
  const { heavenEarthGroupTpl } = home.server.content;
  const spare = seats(home).filter(
    seat => !seat.holderId && heavenEarthGroupTpl.getTpl(seat.id)?.rank() === LOWEST_ROW,
  );
  return seats(home).filter(seat => spare.length > 1 || !spare.includes(seat));
}

/** Strong computer-run players without a seat fight for one. */
export function contend(home: InRealm): void {
  const { server } = home;
  const dice = new Dice(server.random());
  const strongest = computerRunPlayers(home)
    .map(player => ({ player, power: powerOfPlayer(player) }))
    .sort((a, b) => b.power - a.power)
    .slice(0, CONTENDERS)
    .filter(({ player }) => !seatOf(player));
  for (const { player } of dice.shuffled(strongest).slice(0, DAILY_ATTEMPTS)) {
    const seat = dice.pick(seatsToTry(home));
    const wave = { own: lineUp(player, EFormationType.MAIN), enemy: defenderOf(home, seat) };
    const outcome = fightOut(server, EFightType.TYPE_HEAVEN_EARTH, [wave]);
    if (!outcome.isWin) continue;
    sitDown(player, seat);
    recordWin(player, seat, outcome);
  }
}
