// The honor house's rules, read alike by client and server.

/** The id of its row in the recoverable resources: free challenges, and the prices of tickets. */
export const HONOR_TICKETS = 28;
/** The constant that says how old a realm must be. */
export const HONOR_OPENING_DAY = 'honor.begin.open.server.day';
export const FIRST_HONOR_ROBOT = 2_000_000_001;

export enum EHonorStage {
  CHALLENGES = 1,
  LIKES = 2,
}

/** A place up to this one is defended by all three teams. */
export const HIGH_PLACES = 20;

export const teamsAgainst = (place: number): number => (place <= HIGH_PLACES ? 3 : 2);

/** Equal teams keep their order. */
export const strongestFirst = <Team>(teams: readonly Team[], powerOf: (team: Team) => number): Team[] =>
  teams.toSorted((a, b) => powerOf(b) - powerOf(a));
