import { Button, Component } from '#engine';

/** For a button that is tapped fast: each tap counts, whether the last one is answered or not. */
export class Rapid extends Component {
  static override readonly single = true;
  static override readonly needs = [Button];

  protected override onLoad(): void {
    this.getComponent(Button)!.taps = 'each';
  }
}
