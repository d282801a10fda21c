import { Align, Component } from '#engine';
import { notchHeight } from './notchHeight';

/** Changes the distance that the node keeps from the upper edge of its parent, if it keeps one. */
function moveDown(component: Component, distance: number): void {
  const align = component.getComponent(Align);
  if (align?.top === undefined) return;
  align.top += distance;
  align.applyNow();
}

/** Moves a node that is held to the top out of the notch band. For whole screens take a `SafeArea`. */
export class SafeAreaAdapter extends Component {
  static override readonly single = true;

  protected override onLoad(): void {
    if (this.getComponent(Align)) moveDown(this, notchHeight());
    else console.warn('需要设置widget组件才生效');
  }
}

/** The same for nodes that stand at the bottom of a panel and have their distance from its top. */
export class BottomADjustAdapter extends Component {
  static override readonly needs = [Align];

  protected override onLoad(): void {
    moveDown(this, notchHeight());
  }
}

/** Lets a background reach up under the notch. */
export class SafeBgAreaAdapter extends Component {
  static override readonly needs = [Align];

  protected override onLoad(): void {
    moveDown(this, -notchHeight());
  }
}
