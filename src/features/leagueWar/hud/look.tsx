import { color, radius } from '#art/theme';
import { type Color, Shapes } from '#engine';

/** Names of the attacker or the own side, and of the other. */
export const GREEN = 0x119656;
export const RED = 0xff6464;

/** The dark glass on which things lie over the map: `add={<Glass />}`. */
export const Glass = ({ fill = color.nightDeep, round = radius.medium }: { fill?: Color; round?: number }) => (
  <Shapes shapes={[{ kind: 'box', radius: round, fill, fillOpacity: 0.8, stroke: color.gold, strokeWidth: 1.5 }]} />
);

/** Of the war's popups that hold a list, and of its rows. */
export const POPUP_WIDTH = 610;
/** The height of two popups that lie on each other, so that the lower one is covered. */
export const POPUP_HEIGHT = 900;
export const ROW_WIDTH = 510;
