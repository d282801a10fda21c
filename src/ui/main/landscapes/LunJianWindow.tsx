import { Component, Fill, prefab } from '#engine';
import { Land } from './Landscape';

/** Peaks in autumn, on which players are measured against each other. */
export class LunJianWindow extends Component {}

export const lunJianWindow = prefab(LunJianWindow, () => (
  <Fill>
    <Land land="contest" />
  </Fill>
));
