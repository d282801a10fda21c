import { engine, Label, type Node, RichText } from '#engine';
import { scrollIntoView } from '#ui/guide/leading/sight';

let finger = 0;

/** The topmost visible node that these names fit. */
function topmost(node: Node, names: readonly string[]): Node | undefined {
  if (!node.activeInHierarchy) return undefined;
  const { drawOrder } = node;
  for (let i = drawOrder.length - 1; i >= 0; i--) {
    const found = topmost(drawOrder[i], names);
    if (found) return found;
  }
  return matches(node, names) ? node : undefined;
}

/** Whether the last of the names is the node's own, and the others are met in this order on the way up. */
function matches(node: Node, names: readonly string[]): boolean {
  if (node.name !== names.at(-1)) return false;
  let left = names.length - 1;
  for (let outer = node.parent; outer && left > 0; outer = outer.parent) if (outer.name === names[left - 1]) left--;
  return left === 0;
}

/** Like `find`, but returns undefined if there is no such node. */
export const search = (name: string): Node | undefined => topmost(engine.stage.root, name.split(' '));

/** The topmost visible node of a name; "MailWindow 3 BtnClaim" is the BtnClaim somewhere in 3 somewhere in MailWindow. */
export function find(name: string): Node {
  const node = search(name);
  if (!node) throw new Error(`There is no visible node "${name}"`);
  return node;
}

export const isVisible = (name: string): boolean => search(name) !== undefined;

/** Puts a finger on a place of the screen, moves it by some pixels if told to, and lifts it. */
export function touch(x: number, y: number, dx = 0, dy = 0): void {
  const { input } = engine;
  input.touchStart(++finger, x, y);
  const steps = dx || dy ? 8 : 0;
  for (let step = 1; step <= steps; step++) input.touchMove(finger, x + (dx * step) / steps, y + (dy * step) / steps);
  input.touchEnd(finger);
}

/** Touches the middle of a node, as a player would: whatever lies above it gets the touch. */
export function tap(name: string | Node): void {
  const node = typeof name === 'string' ? find(name) : name;
  // A side button may be scrolled out of view, depending on what else is on offer.
  if (node.name.startsWith('Side_')) scrollIntoView(node);
  const { x, y, width, height } = node.worldBox;
  touch(x + width / 2, y + height / 2);
}

/** All that can be read in a node, from the lowest text to the topmost. */
export function text(name: string | Node): string {
  const node = typeof name === 'string' ? find(name) : name;
  const labels = [...node.getComponentsInChildren(Label), ...node.getComponentsInChildren(RichText)];
  return labels
    .filter(label => label.node.activeInHierarchy && label.text !== '')
    .map(label => label.text)
    .join(' ');
}
