import { Button, engine, Label, overlap, type Rect, RichText } from '#engine';
import { FEW_MARKS, MARKS } from '../awkwardNames';
import { inView, placeOf, type Seen } from './inView';
import { inkOf } from './textFaults';

/** Parts of the marks. They remain on the screen when one of the other marks was replaced instead of shown. */
const REMNANT = /\$&|\{0\}|#f00/;
const SHORTENED = /\$[^$]*…$/;
/** How far a name may reach into its neighbours. */
const SLACK = 6;

const textOf = ({ node }: Seen) => node.getComponent(Label) ?? node.getComponent(RichText);

function shownOn(seen: Seen): string {
  const text = textOf(seen);
  return text?.enabled ? text.lines.map(line => line.text).join('') : '';
}

function miswritten(seen: Seen): string | undefined {
  const rest = shownOn(seen).replaceAll(MARKS, '').replaceAll(FEW_MARKS, '').replace(SHORTENED, '');
  return REMNANT.test(rest) ? 'is not shown as written' : undefined;
}

/** What a name must keep clear of: other writing, and buttons that it does not stand on. */
function roomOf(other: Seen, name: Seen): Rect | undefined {
  if (shownOn(other).trim() !== '') return inkOf(textOf(other)!);
  const isCaptioned = other.node.getComponent(Button) && other.node.children.some(one => one.getComponent(Label));
  return isCaptioned && !name.node.isChildOf(other.node) ? other.node.worldBox : undefined;
}

function colliding(name: Seen, all: readonly Seen[]): string | undefined {
  if (!REMNANT.test(shownOn(name))) return undefined;
  const ink = name.masks.reduce((box, mask) => overlap(box, mask.worldBox), inkOf(textOf(name)!));
  const hit = all.find(other => {
    const isBeside = other !== name && other.window === name.window && other.masks[0] === name.masks[0];
    const room = isBeside && roomOf(other, name);
    if (!room) return false;
    const { width, height } = overlap(ink, room);
    return Math.min(width, height) > SLACK;
  });
  return hit && `runs into "${shownOn(hit)}" (${placeOf(textOf(hit) ?? hit.node.getComponent(Button)!)})`;
}

/** Awkward names on the screen whose marks were taken for ours, or that reach into their neighbours. */
export function nameFaults(): string[] {
  const all = inView([engine.stage.root]);
  return all.flatMap(seen => {
    const fault = miswritten(seen) ?? colliding(seen, all);
    return fault ? [`"${shownOn(seen)}" (${placeOf(textOf(seen)!)}) ${fault}`] : [];
  });
}
