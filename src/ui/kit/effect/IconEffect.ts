import { Component } from '#engine';
import type { SpineKit } from './SpineKit';

/** The animation of the light round something just gained. It plays only once. */
const GAINED = 'huode';

/** The animated frame of an item's icon. */
export class IconEffect extends Component {
  static override readonly single = true;

  spineKit!: SpineKit;

  setItemEffectData(path: string, animation: string, loop = true, bundle?: string): void {
    const { spineKit } = this;
    if (bundle) spineKit.bundle = bundle;
    spineKit.path = path;
    spineKit.isLoop = loop && animation !== GAINED;
    spineKit.animation = animation;
  }
}
