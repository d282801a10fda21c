/** The mini-game that an edition puts forward. */
export enum EMiniGameType {
  DOG = 0,
  PERSON = 1,
  PERSON_BATTLE = 2,
  ENDLESS_TOWER = 3,
}
