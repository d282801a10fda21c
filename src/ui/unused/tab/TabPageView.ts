import { Component } from '#engine';

/** Base of the pages of a `TabView`. */
export class TabPageView extends Component {
  onPause(): void {
    this.node.active = false;
  }

  onResume(): void {
    this.node.active = true;
  }
}
