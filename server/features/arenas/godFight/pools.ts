import { BRACKET_SIZE, GroupType } from '#features/arenas/godFight/rules';
import type { Player } from '#server/frame/Player';
import type { InRealm } from '#server/frame/state';
import { Dice } from '#server/people/Dice';
import { computerRunId } from '#server/people/ids';
import { entrantsOf, ZONE_SIZE } from './cup';
import { timetable } from './timetable';

/** Players who fight among themselves: a group of the first stage, or a bracket. Its fields are the messages'. */
export interface Pool {
  readonly type: GroupType;
  readonly crossId: number;
  readonly groupId: number;
}

const GROUP_SIZE = 4;
const GROUPS = ZONE_SIZE / GROUP_SIZE;
/** People play in the first zone; the second stands for other servers. */
export const HOME_ZONE = 1;
/** From one person's group to the next one's. It is odd, so that all groups get their turn. */
const STRIDE = 27;

/** How many groups of the first stage lead into one pool of a stage. */
const spanOf = (type: GroupType): number => BRACKET_SIZE ** (type - GroupType.TEAMMATCH);

export const groupIdsOf = (type: GroupType): number[] =>
  Array.from({ length: GROUPS / spanOf(type) }, (_, index) => index + 1);

export const poolsOf = (zones: readonly number[], type: GroupType): Pool[] =>
  zones.flatMap(crossId => groupIdsOf(type).map(groupId => ({ type, crossId, groupId })));

/** The eight pools whose winners fill a bracket. */
export const feedersOf = ({ type, crossId, groupId }: Pool): Pool[] =>
  Array.from({ length: BRACKET_SIZE }, (_, slot) => ({
    type: type - 1,
    crossId,
    groupId: (groupId - 1) * BRACKET_SIZE + slot + 1,
  }));

/** People are spread over the groups, and begin with another one in each season. */
const groupOfEntrant = (season: number, index: number): number => (((season - 1 + index) * STRIDE) % GROUPS) + 1;

export function groupsOfPeople(home: InRealm): Pool[] {
  const { season } = timetable(home);
  const groupIds = new Set(entrantsOf(home).map((_, index) => groupOfEntrant(season, index)));
  return [...groupIds].map(groupId => ({ type: GroupType.TEAMMATCH, crossId: HOME_ZONE, groupId }));
}

/** Where the player's way leads in a stage. An onlooker follows the first group. */
export function poolOf(player: Player, type: GroupType): Pool {
  const index = entrantsOf(player).indexOf(player.id);
  const group = index < 0 ? 1 : groupOfEntrant(timetable(player).season, index);
  return { type, crossId: HOME_ZONE, groupId: Math.ceil(group / spanOf(type)) };
}

/** The four of a group: computer-run players by lot, of whom people take the first seats. */
export function seatsOf(home: InRealm, { crossId, groupId }: Pool): number[] {
  const { server, realm } = home;
  const { season } = timetable(home);
  const lots = new Dice(server.seed, 'godFight', realm.id, season, crossId);
  const drawn = lots.shuffled([...Array(ZONE_SIZE).keys()]).slice((groupId - 1) * GROUP_SIZE, groupId * GROUP_SIZE);
  const entrants = crossId === HOME_ZONE ? entrantsOf(home) : [];
  const people = entrants.filter((_, index) => groupOfEntrant(season, index) === groupId);
  return drawn.map((lot, seat) => people[seat] ?? computerRunId(realm.id, (crossId - 1) * ZONE_SIZE + lot));
}
