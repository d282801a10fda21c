import { Component } from '#engine';
import { guideSpot } from '#ui/guide';
import type { EndlessTowerMonsterItem } from './EndlessTowerMonsterItem';

/** Offers the guide the lowest open layer: the first grades are laid out in the order of its steps. */
export class EndlessTowerGuide extends Component {
  /** From the entry up. */
  initView(layers: readonly EndlessTowerMonsterItem[]): void {
    guideSpot(this, 'towerLayer', () => layers.find(layer => layer.isOpen)?.node);
  }
}
