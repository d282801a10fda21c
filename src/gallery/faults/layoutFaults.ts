import { UIRoot } from '#core/UIRoot';
import { EUILayers } from '#enums';
import { buttonFaults } from './buttonFaults';
import { inView } from './inView';
import { rowFaults } from './rowFaults';
import { textFaults } from './textFaults';

/** What is wrong on the screen as it stands. The map is left out: it is larger than the screen, and crowded. */
export function layoutFaults(intended: readonly RegExp[] = []): string[] {
  const { instance: root } = UIRoot;
  const map = root.getLayerNode(EUILayers.MAP);
  const all = inView(root.layers.filter(layer => layer !== map));
  const faults = new Set([...all.flatMap(textFaults), ...all.flatMap(rowFaults), ...buttonFaults(all)]);
  return [...faults].filter(fault => !intended.some(pattern => pattern.test(fault)));
}
