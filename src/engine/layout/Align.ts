import { Component } from '../scene/Component';

/** Keeps a node at distances from its parent's edges, or from its centre. */
export class Align extends Component {
  static override readonly single = true;
  left: number | undefined;
  right: number | undefined;
  top: number | undefined;
  bottom: number | undefined;
  centerX: number | undefined;
  centerY: number | undefined;
}
