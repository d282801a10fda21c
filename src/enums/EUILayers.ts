/** The interface's layers from the bottom up. */
export enum EUILayers {
  MAP = 0,
  HUB = 1,
  Marquee = 2,
  UI = 3,
  POPUP = 4,
  ALERT = 5,
  NOTICE = 6,
  LOADING = 7,
  OVERLAY = 8,
  TIPS_UI = 13,
  SYSTEM_TIPS = 15,
}

export enum EWindowStyle {
  /** Covers part of the screen; what lies below stays visible. */
  POP = 1,
  /** Covers the whole screen. */
  ALL = 2,
}
