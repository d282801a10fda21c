/** Where one of a team stands, in the units of the people's drawings. */
interface TeamPlace {
  /** Which of the team. */
  readonly who: number;
  /** From the middle. */
  readonly x: number;
  readonly size: number;
}

/** Distance between neighbours, at which nobody hides more than a quarter of a neighbour's face. */
const STEP = 126;
const LEADER = 1.08;

/** The room of six people. Only the highest hats reach above it. */
export const CROWD = { width: 5 * STEP + 180, height: 240 } as const;

/**
 * As on a photograph: the leader in the middle, in front of all others. Whoever is drawn later hides a little of those
 * drawn earlier, so the outer ones come first.
 */
export function teamPlaces(count: number, leader: number): TeamPlace[] {
  const others = Array.from({ length: count }, (_, who) => who).filter(who => who !== leader);
  const middle = Math.floor(others.length / 2);
  return others
    .toSpliced(middle, 0, leader)
    .map((who, place) => ({ who, place, size: who === leader ? LEADER : 1 }))
    .sort((a, b) => Math.abs(b.place - middle) - Math.abs(a.place - middle))
    .map(({ who, place, size }) => ({ who, x: (place - (count - 1) / 2) * STEP, size }));
}
