import { UIRoot } from '#core/UIRoot';
import { Button, engine, hits, type Node, type Vec2 } from '#engine';
import { EUILayers } from '#enums';
import { middleOf, scrollIntoView, topWindow } from '#ui/guide/leading/sight';
import { AllClickView } from '#ui/kit/button/AllClickView';
import { ListViewItem } from '#ui/kit/list';
import { WindowKit } from '#ui/kit/WindowKit';

/** What is wider and higher than this, as a map or a shade, is touched anywhere and not in its middle. */
const FIELD = 400;
/** Cells from this place on count as one: a long list must not hold the monkey for ever. */
const DISTINCT_CELLS = 1;
/** The name of icons. They count as one target, since their tips are the same wherever they stand. */
const ICON = 'ItemIcon';

export interface Target {
  readonly node: Node;
  /** The names on the way to it, which are the same whenever its window is open. */
  readonly path: string;
}

const takesTouches = (node: Node) => node.hasListener('touchStart') || node.hasListener('touchEnd');

function isTarget(node: Node): boolean {
  if (node.getComponent(ListViewItem)) return true;
  if (!node.hasListener('touchEnd') || node.getComponent(AllClickView)) return false;
  return node.getComponent(Button)?.interactable ?? true;
}

const stepOf = ({ name }: Node) => (/^\d+$/.test(name) ? Math.min(Number(name), DISTINCT_CELLS) : name);

/** What listens for a finger in the top window, or on the main screen, and in all that lies above. */
export function targets(): Target[] {
  const root = UIRoot.instance;
  const top = topWindow();
  const windows = WindowKit.instance.windows.map(({ node }) => node);
  const covered = new Set(top ? [root.getLayerNode(EUILayers.MAP), root.hub, ...windows] : []);
  if (top) covered.delete(top);
  const found: Target[] = [];
  const look = (node: Node, outer: string) => {
    if (!node.active || covered.has(node)) return;
    const path = node.name ? `${outer} ${stepOf(node)}` : outer;
    if (isTarget(node)) found.push({ node, path: node.name === ICON ? ICON : path.trim() });
    for (const child of node.children) look(child, path);
  };
  for (const layer of root.layers) look(layer, '');
  return found;
}

export function anywhereOn(node: Node, random: () => number): Vec2 {
  const { x, y, width, height } = node.worldBox;
  return { x: x + width * random(), y: y + height * random() };
}

/** Where a finger reaches a node, once it is scrolled into view; nowhere if something else would get the touch. */
export function aimAt(node: Node, random: () => number): Vec2 | undefined {
  scrollIntoView(node);
  const { width, height } = node.worldBox;
  const isField = width > FIELD && height > FIELD;
  const point = isField ? anywhereOn(node, random) : middleOf(node);
  const pile = hits(engine.stage.root, point);
  const taker = pile.find(one => one === node || (takesTouches(one) && !one.getComponent(AllClickView)));
  return taker === node || taker?.isChildOf(node) ? point : undefined;
}
