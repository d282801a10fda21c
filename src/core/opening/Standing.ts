/** How far a player has come, as the conditions of functions ask it. Client and local server each answer for themselves. */
export interface Standing {
  /** The server's time. */
  now(): number;
  /** When the realm opened. */
  openTime(): number;
  level(): number;
  /** Days since the player was made, from 1. */
  registDay(): number;
  /** Of the campaign. */
  stageId(): number;
  vipLevel(): number;
  /** Nothing without a guild. */
  guildLevel(): number | undefined;
  /** On the main mountain. */
  climbedLayer(): number;
  /** The level of the endless tower and the layers cleared on it; nothing before it is entered. */
  tower(): { readonly level: number; readonly layers: number } | undefined;
  /** In 1/100 currency units. */
  rechargeMax(): number;
  /** How many roles have at least this quality. */
  rolesOfQuality(quality: number): number;
  /** Whether a pass card runs. */
  holdsCard(id: number): boolean;
  hasPassedMiniGame(stageId: number): boolean;
}
