import type { Border, Picture } from '../assets/Picture';
import type { Sized } from '../layout/Sized';
import type { Color, Vec2 } from '../scene/geometry';
import { withSettings } from '../scene/settings';
import { Pictured } from './Pictured';

export interface SpriteFields {
  picture: Picture | undefined;
  /**
   * How the picture fills the node: stretched ('simple' and 'sliced'; a picture with a border keeps its corners),
   * repeated, or stretched and cut to a part of it.
   */
  mode: 'simple' | 'sliced' | 'tiled' | 'filled';
  /** Multiplies the picture's colours: white leaves them as they are. */
  tint: Color;
  /** Draws this picture alone in grey; the node's own flag greys everything below it too. */
  grayscale: boolean;
  fillType: 'horizontal' | 'vertical' | 'radial';
  /** Where the shown part begins, from 0 to 1: from the left, from the bottom, or counter-clockwise from the right. */
  fillStart: number;
  /** How much is shown, from 0 to 1; negative values go the other way. */
  fillRange: number;
  /** The middle of a radial fill: (0, 0) is the bottom left corner, (1, 1) the top right one. */
  fillCenter: Vec2;
  /** How much of the picture is cut off at the node's sides, in units. Needs no mask. Tiles are not cut. */
  trim: Border | undefined;
}

const DEFAULTS: SpriteFields = {
  picture: undefined,
  mode: 'simple',
  tint: 0xffffff,
  grayscale: false,
  fillType: 'horizontal',
  fillStart: 0,
  fillRange: 1,
  fillCenter: { x: 0.5, y: 0.5 },
  trim: undefined,
};

/** Shows a picture. Its node takes the picture's size unless it was given another one. */
export class Sprite extends withSettings(DEFAULTS, Pictured) implements Sized {
  get isRigid(): boolean {
    return this.mode === 'simple' && !this.picture?.border;
  }

  /** With one side given, the other one follows the picture's shape. */
  naturalWidth(): number {
    const { picture, node } = this;
    if (!picture) return 0;
    return node.autoHeight || picture.border ? picture.width : (node.height / picture.height) * picture.width;
  }

  naturalHeight(width: number): number {
    const { picture, node } = this;
    if (!picture) return 0;
    return node.autoWidth || picture.border ? picture.height : (width / picture.width) * picture.height;
  }

  protected override settingsChanged(name: string): void {
    if (name === 'picture') this.resized();
    this.redraw();
  }
}
