/** What a button for a skill shows of its use. */
export enum ESkillUseState {
  NOT_USE = 0,
  CAN_USE = 1,
  WAITING_USE = 2,
  USING = 3,
  LOCK = 4,
}
