import { piece } from '#art/pieces';
import { textOn } from '#art/theme';
import { UIRoot } from '#core/UIRoot';
import { Button, Label, type Node, Sprite } from '#engine';
import { isInSight, scrollIntoView, topWindow } from '#ui/guide/leading/sight';
import { Chest } from '#ui/items/boxes/Chest';
import { MeskButton } from '#ui/kit/button/MeskButton';
import { text } from '../../hands';
import { isChoice, isKnownWay, isRepeat } from './knownWays';

/** The kinds of nodes that are worth a tap, the most attractive first. */
export enum Pull {
  CLAIM_ALL,
  CLAIM,
  CHOICE,
  KNOWN_WAY,
  DOTTED_BUTTON,
  DOT,
  GOLD_BUTTON,
  REPEAT,
  DOTTED_TAB,
}

export interface Lure {
  readonly node: Node;
  /** Tells it from the others, also when its window is opened again. */
  readonly name: string;
  readonly pull: Pull;
}

/** Captions of what costs money or stones, leads away, or gives something up. */
const SHUNNED =
  /[¥￥$]|\d元|充值|买(?!骰子)|解锁|继续领取|前往|激活特权|开宗立派|退出|刷新|换掉|重置|遣散|分解|散功|重修|分享|发送|弹劾|更换|替换|兑换|一键派遣|再抽|变强|提升战力/;
/**
 * The button that raises a role. Visits leave it alone: roles are raised by a plan, and not because they show a dot.
 */
const LEVEL_BUTTON = 'BtnRoleUpgrade';
const TAB = 'TabItem';
/** How far above a dot its button may be. */
const DOT_DEPTH = 3;

/** The nodes that show, in and below these. */
export function shownIn(nodes: readonly Node[], found: Node[] = []): Node[] {
  for (const node of nodes) {
    if (!node.active) continue;
    found.push(node);
    shownIn(node.children, found);
  }
  return found;
}

export const isDot = (node: Node): boolean => node.getComponent(Sprite)?.path === piece.mark.red_dot;

function isGold(node: Node): boolean {
  const button = node.getComponent(MeskButton);
  return button?.normalLabelColor === textOn.primary && !button.grayscale;
}

/** The button that a dot hangs on or beside; else whatever it hangs on, such as a list's cell. */
function ownerOf(dot: Node): Node {
  const holder = dot.parent!.name === 'RedPointComponent' ? dot.parent!.parent! : dot.parent!;
  let outer: Node | undefined = holder;
  for (let depth = 0; outer && depth < DOT_DEPTH; depth++, outer = outer.parent) {
    if (outer.getComponent(Button)) return outer;
  }
  return holder;
}

function pathOf(node: Node): string {
  const names: string[] = [];
  for (let outer: Node | undefined = node; outer?.parent?.parent?.parent; outer = outer.parent) {
    if (outer.name) names.unshift(outer.name);
  }
  return names.join(' ');
}

function pullOfCaption(caption: string): Pull {
  if (/一键领|全部领/.test(caption)) return Pull.CLAIM_ALL;
  return /领|^完成$/.test(caption) ? Pull.CLAIM : Pull.GOLD_BUTTON;
}

function lureOf(node: Node): Lure | undefined {
  const lure = (at: Node, pull: Pull) => ({ node: at, name: pathOf(at), pull });
  if (isDot(node)) {
    const owner = ownerOf(node);
    if (owner.getComponent(MeskButton)?.grayscale) return undefined;
    if (owner.name.startsWith(TAB)) return lure(owner, Pull.DOTTED_TAB);
    return lure(owner, isGold(owner) ? Pull.DOTTED_BUTTON : Pull.DOT);
  }
  if (node.getComponent(Chest)?.isShaking) return lure(node, Pull.CLAIM);
  if (node.name === 'Arrow' && node.parent!.name.startsWith('Node')) return lure(node.parent!, Pull.GOLD_BUTTON);
  if (isRepeat(pathOf(node))) return lure(node, Pull.REPEAT);
  if (isChoice(pathOf(node))) return lure(node, Pull.CHOICE);
  if (node.name && !node.getComponent(Label) && isKnownWay(pathOf(node), () => text(node))) {
    const pull = node.name.startsWith(TAB) ? Pull.DOTTED_TAB : Pull.KNOWN_WAY;
    return node.getComponent(MeskButton)?.grayscale ? undefined : lure(node, pull);
  }
  return isGold(node) ? lure(node, pullOfCaption(text(node))) : undefined;
}

/** What asks for a tap in a view, and in the questions and tips above it. */
export function luresIn(view: Node): Lure[] {
  const lures = shownIn([UIRoot.instance.tipsUILayer, view]).flatMap(node => lureOf(node) ?? []);
  // Of the fights that can be repeated, the last one pays best.
  const repeat = lures.findLast(({ pull }) => pull === Pull.REPEAT);
  return lures
    .filter(lure => lure.pull !== Pull.REPEAT || lure === repeat)
    .filter(({ node }) => node.name !== LEVEL_BUTTON)
    .filter(({ node, pull }) => pull === Pull.KNOWN_WAY || !node.getComponent(MeskButton) || !SHUNNED.test(text(node)))
    .sort((a, b) => a.pull - b.pull);
}

/** Scrolls to it, and gives whether a finger gets there. */
export function bringIntoSight(node: Node): boolean {
  scrollIntoView(node);
  return isInSight(node);
}

/** Toasts, and what else lies above the windows. */
export const told = (): readonly Node[] => [...UIRoot.instance.tipsUILayer.children];

/** What the top window says, without its running clocks. */
export function reading(view: Node): string {
  return text(topWindow() ?? view).replace(/\d+(:\d+)+|\d+[分秒]/g, '');
}
