import { Configure } from '#core/settings/Configure';
import { isInSimplified } from '#core/text/traditional';
import { Align, engine, Label, type Node, overlap, type Rect, RichText, Sprite } from '#engine';
import { ELangType } from '#enums';
import { cutByList, outBy, placeOf, type Seen } from './inView';
import { area } from './rects';

type Text = Label | RichText;

const ELLIPSIS = '…';
/** The part of a font's size that lies below the base line. */
const DESCENT = 0.12;
const QUOTED_LENGTH = 16;
/** A key that no table holds is shown as itself: "sign.tody", "normal_sign_rund". */
const KEY = /^#?[a-z]\w+[._][\w.]+$/;
/** Players count from 1. */
const ZEROTH = /第[0零]/;

/** What keeps a node's text from being read, if it has one. */
export function textFaults(seen: Seen): string[] {
  const text = seen.node.getComponent(Label) ?? seen.node.getComponent(RichText);
  if (!text?.enabled || text.lines.every(line => line.text.trim() === '')) return [];
  const fault = miswritten(text) ?? cut(text) ?? outlying(inkOf(text), seen);
  return fault ? [`"${text.text.slice(0, QUOTED_LENGTH)}" (${placeOf(text)}) ${fault}`] : [];
}

function miswritten({ text }: Text): string | undefined {
  if (KEY.test(text)) return 'is a key without a text';
  if (ZEROTH.test(text)) return 'counts from 0';
  return Configure.i18n === ELangType.TW && isInSimplified(text) ? 'is in simplified script' : undefined;
}

function cut({ text, lines, overflow }: Text): string | undefined {
  const isShortened = lines.some(line => line.text.endsWith(ELLIPSIS) && !text.includes(line.text));
  return overflow !== 'none' && isShortened ? 'is cut off' : undefined;
}

function outlying(ink: Rect, { node, window, masks: [mask] }: Seen): string | undefined {
  // Such as the hint below a popup that a tap closes it.
  const isBeside = node.getComponent(Align) !== undefined && area(overlap(ink, window.worldBox)) === 0;
  const distances = {
    'its ground': Math.max(0, ...groundsOf(node, ink, mask).map(ground => outBy(ink, ground.worldBox))),
    'its list': mask ? cutByList(ink, mask) : 0,
    'the screen': mask ? 0 : outBy(ink, engine.stage.root.worldBox),
    'its window': mask || isBeside ? 0 : outBy(ink, window.worldBox),
  };
  const left = Object.entries(distances).find(([, distance]) => distance > 0);
  return left && `runs out of ${left[0]} by ${left[1]}`;
}

/** The buttons, rows and cards around a node, as far as a mask, which cuts off the rest, or something that hangs over. */
function groundsOf(node: Node, ink: Rect, mask?: Node): Node[] {
  const { parent } = node;
  if (!parent || node === mask || hangsOver(node)) return [];
  const own = parent.getComponent(Sprite) ? [parent] : [];
  return [...own, ...paperBehind(node, parent, ink), ...groundsOf(parent, ink, mask)];
}

/** A cell's paper often lies beside its texts, as a picture that keeps its corners. */
function paperBehind(node: Node, { children }: Node, ink: Rect): Node[] {
  const middle = { x: ink.x + ink.width / 2, y: ink.y + ink.height / 2, width: 1, height: 1 };
  return children
    .slice(0, children.indexOf(node))
    .filter(other => other.active && other.getComponent(Sprite)?.picture?.border)
    .filter(other => area(overlap(middle, other.worldBox)) > 0);
}

/** Whether a node hangs over its parent's edge on purpose: it is `floating`, or aligned beyond that edge. */
function hangsOver(node: Node): boolean {
  const { left = 0, right = 0, top = 0, bottom = 0 } = node.getComponent(Align) ?? {};
  return node.floating || Math.min(left, right, top, bottom) < 0;
}

/** Where the characters are on the screen: they need not fill their node, nor stay within it. */
export function inkOf({ node, lines }: Text): Rect {
  const corners = lines
    .flatMap(line => line.pieces)
    .flatMap(({ x, y, width, style: { size } }) => [
      node.toWorld({ x, y: y - DESCENT * size }),
      node.toWorld({ x: x + width, y: y + (1 - DESCENT) * size }),
    ]);
  const xs = corners.map(corner => corner.x);
  const ys = corners.map(corner => corner.y);
  const x = Math.min(...xs);
  const y = Math.min(...ys);
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}
