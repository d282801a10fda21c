/** What an update manager reports. Screens and logs know the numbers. */
export enum EUpdateEvent {
  ERROR_NO_LOCAL_MANIFEST = 0,
  ERROR_DOWNLOAD_MANIFEST = 1,
  ERROR_PARSE_MANIFEST = 2,
  NEW_VERSION_FOUND = 3,
  ALREADY_UP_TO_DATE = 4,
  UPDATE_PROGRESSION = 5,
  UPDATE_FINISHED = 6,
  UPDATE_FAILED = 7,
  ERROR_UPDATING = 8,
  ERROR_DECOMPRESS = 9,
}

export interface UpdateEvent {
  readonly code: EUpdateEvent;
  readonly message: string;
  /** The file that failed. */
  readonly assetId: string;
}
