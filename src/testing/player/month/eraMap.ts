import { clamp, distance, engine, type Node } from '#engine';
import { EraMapImageCreature } from '#stage/era/map/EraMapImageCreature';
import { MapView } from '#stage/map';
import { text } from '#testing/hands';
import { middleOf } from '#ui/guide/leading/sight';
import type { Sitting } from '../Sitting';

/** From the foot of a figure to its belt. */
const BELT = 50;
/** Distance from the screen's edges at which a finger reaches the map itself, and not what lies over it. */
const MARGIN = { side: 60, end: 260 } as const;
const MOST_DRAGS = 6;
/** Seconds for a walk and for what the map then shows. */
const WALK = 3;

/** Drags the map until a figure stands where a finger reaches it, and gives that place. */
async function bringNear(player: Sitting, figure: Node) {
  const place = () => figure.toWorld({ x: 0, y: BELT / figure.scale });
  const middle = middleOf(engine.stage.root);
  const reach = { x: middle.x - MARGIN.side, y: middle.y - MARGIN.end };
  for (let drags = 0; drags < MOST_DRAGS; drags++) {
    const [x, y] = [middle.x - place().x, middle.y - place().y];
    if (Math.abs(x) <= reach.x && Math.abs(y) <= reach.y) break;
    await player.touch('drag', middle, {
      x: middle.x + clamp(x, -reach.x, reach.x),
      y: middle.y + clamp(y, -reach.y, reach.y),
    });
  }
  return place();
}

/**
 * On a map of the era: goes to the nearest figure that is worth a tap, and returns whether there was one. A figure is
 * tapped again once the map's texts have changed, since what one yields may open the way to others.
 */
export async function exploreEra(player: Sitting, map: Node, tapped: Set<string>): Promise<boolean> {
  const [walker] = map.getComponentsInChildren(MapView).map(view => view.player.position);
  const things = map.getComponentsInChildren(EraMapImageCreature).map(({ node }) => node);
  const nameNow = ({ name }: Node) => `${name} ${text(map)}`;
  const [figure] = things
    .filter(node => node.activeInHierarchy && !tapped.has(nameNow(node)))
    .sort((one, other) => distance(one.position, walker) - distance(other.position, walker));
  if (!figure) return false;
  tapped.add(nameNow(figure));
  await player.touch(figure.name, await bringNear(player, figure));
  await player.wait(WALK);
  return true;
}
