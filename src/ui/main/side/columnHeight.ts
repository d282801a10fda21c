export const COLUMN_WIDTH = 100;
export const BUTTON_STEP = 100;
/** From the top of the safe area. */
export const COLUMN_TOP = 126;
/** The part of the safe height that columns cannot use: the top bar, and what the panels keep at their foot. */
const TAKEN = 120 + 400;
const MOST_BUTTONS = 20;
/** On the fighting tabs, the right column is this much shorter. */
const RIGHT_SPACER = 60;
/** On the fighting tabs, the left column is this much longer. */
const LEFT_BONUS = 30;

export interface Room {
  readonly safeHeight: number;
  /** The campaign or the tower is shown. */
  readonly hasSpacer: boolean;
  readonly hasHundredDraws: boolean;
}

/** Whole buttons and a half one, which tells that there are more. */
function heightWithin(limit: number): number {
  const whole = Math.min(Math.floor(limit / BUTTON_STEP - 0.5), MOST_BUTTONS);
  return whole < 1 ? 0 : (whole + 0.5) * BUTTON_STEP;
}

/** How long each column may become. */
export function columnLimits({ safeHeight, hasSpacer, hasHundredDraws }: Room): { left: number; right: number } {
  const free = safeHeight - TAKEN;
  if (!hasSpacer) return { left: heightWithin(free), right: heightWithin(free) };
  const limit = hasHundredDraws ? free - BUTTON_STEP : free;
  return { left: heightWithin(limit) + LEFT_BONUS, right: heightWithin(limit - RIGHT_SPACER) };
}
