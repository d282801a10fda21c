import { Component, Fill, prefab } from '#engine';
import { Land } from './Landscape';

/** Isles in the dusk, each with a trial that a player faces alone. */
export class XiuXingWindow extends Component {}

export const xiuXingWindow = prefab(XiuXingWindow, () => (
  <Fill>
    <Land land="cultivation" />
  </Fill>
));
