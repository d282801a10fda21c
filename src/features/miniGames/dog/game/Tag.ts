/** What a collider is to those who touch it. */
export enum Tag {
  BEE = 1,
  LINE = 2,
  OBSTACLE = 3,
  HAZARD = 4,
}
