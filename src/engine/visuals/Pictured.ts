import type { Picture } from '../assets/Picture';
import { engine } from '../current';
import { Drawable } from './Drawable';

/** Something with a picture, which can be given by its path; an empty path takes it away. */
export abstract class Pictured extends Drawable {
  declare picture: Picture | undefined;

  get path(): string {
    return this.picture?.path ?? '';
  }
  set path(value: string) {
    if (value === this.path) return;
    const { assets } = engine;
    this.picture = value ? assets.localize(assets.picture(value)) : undefined;
  }
}
