import { Button, engine, overlap } from '#engine';
import { cutByList, nameOf, type Seen, visibleBox } from './inView';
import { area } from './rects';

/** A button may lose this share of itself: its picture has margins, and a small one may sit on a large one. */
const SPARE = 0.25;

/** Buttons that a finger cannot be sure to hit. `all` runs from the lowest node up. */
export function buttonFaults(all: readonly Seen[]): string[] {
  const buttons = all.filter(({ node }) => node.getComponent(Button)?.enabled && area(node.worldBox) > 0);
  return buttons.flatMap((button, index) => {
    const fault = outOfReach(button) ?? covered(button, buttons.slice(index + 1));
    return fault ? [`the button ${nameOf(button.node)} ${fault}`] : [];
  });
}

function outOfReach({ node: { worldBox }, masks: [mask] }: Seen): string | undefined {
  if (mask) return cutByList(worldBox, mask) > 0 ? 'lies outside its list' : undefined;
  const { safeArea } = engine.platform.screen;
  const reachable = area(overlap(worldBox, safeArea));
  return reachable < (1 - SPARE) * Math.min(area(worldBox), area(safeArea)) ? 'lies off the screen' : undefined;
}

function covered(button: Seen, above: readonly Seen[]): string | undefined {
  const box = visibleBox(button);
  const cover = above.find(
    other =>
      other.window === button.window &&
      !other.node.isChildOf(button.node) &&
      area(overlap(box, visibleBox(other))) > SPARE * area(button.node.worldBox),
  );
  return cover && `is covered by ${nameOf(cover.node)}`;
}
