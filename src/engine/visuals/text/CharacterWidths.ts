import type { Font, Platform } from '../../platform/Platform';

/** Widths are asked for at this size and scaled: a character's width grows with its font. */
const MEASURED_SIZE = 100;
/**
 * A character whose measured width is this close to `MEASURED_SIZE` counts as square: browsers measure square ones a
 * little too wide or too narrow, depending on the page's zoom.
 */
const SQUARE = 1;

/** How wide single characters are in each face, asked of the platform once. Texts are drawn with the same widths. */
export class CharacterWidths {
  private readonly faces = new Map<string, Map<string, number>>();

  constructor(private readonly platform: Platform) {}

  /** Gives the widths at a font size of 1. */
  of({ face, bold, italic }: Omit<Font, 'size'>): (character: string) => number {
    const key = `${face}${bold ? ' bold' : ''}${italic ? ' italic' : ''}`;
    let known = this.faces.get(key);
    if (!known) this.faces.set(key, (known = new Map()));
    const widths = known;
    return character => {
      let width = widths.get(character);
      if (width === undefined) {
        const measured = this.platform.measure(character, { size: MEASURED_SIZE, face, bold, italic });
        width = Math.abs(measured - MEASURED_SIZE) <= SQUARE ? 1 : measured / MEASURED_SIZE;
        widths.set(character, width);
      }
      return width;
    };
  }
}
