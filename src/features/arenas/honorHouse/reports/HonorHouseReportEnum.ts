export enum HonorHouseReportEnum {
  /** The player's own fights. */
  MINE = 'Mine',
  /** Those for the high places. */
  MANITO = 'Manito',
}
