import { Component } from '../scene/Component';

/** Of the toggles below its node, at most one is on; a tap on that one turns it off only if none is allowed. */
export class ToggleGroup extends Component {
  static override readonly single = true;
  allowsNone = false;
}
