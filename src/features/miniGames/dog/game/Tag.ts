/** The kinds of colliders, as those who touch them tell them apart. */
export enum Tag {
  BEE = 1,
  LINE = 2,
  OBSTACLE = 3,
  HAZARD = 4,
}
