export enum HonorHouseReportEnum {
  /** The player's own fights. */
  MINE = 'Mine',
  /** Fights for the high places. */
  MANITO = 'Manito',
}
