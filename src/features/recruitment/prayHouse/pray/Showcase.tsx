import { dal } from '#core/dal';
import { Box, Component, prefab } from '#engine';
import { iconOf, updateItemIconList } from '#ui/items/icon';
import { bob } from '#ui/kit/effect/bob';

/** They sit on the eaves of the bridge's house, the best prizes highest, and the last ones behind its rail. */
const PLACES = [
  { x: 152, y: 170 },
  { x: 236, y: 86 },
  { x: 256, y: -8 },
].flatMap(({ x, y }) => [
  { x: -x, y },
  { x, y },
]);
const SLOT = 84;
const LATEST_START = 0.5;

/** The hot prizes of a pool, afloat. A slot for which a pool has none keeps what it showed. */
export class Showcase extends Component {
  protected override start(): void {
    for (const slot of this.node.children) this.after(Math.random() * LATEST_START, () => bob(slot, 7, 1));
  }

  show(poolType: number): void {
    const hot = dal.tploader.recruitPoolTpl.getRecruitPoolHotList(poolType);
    for (const [index, row] of hot.slice(0, PLACES.length).entries()) {
      const thing = { type: row.itemType(), itemId: row.itemId(), number: 1 };
      updateItemIconList(this.node.children[index], [iconOf(thing, { scale: 0.75, canTouch: true })]);
    }
  }
}

export const showcase = prefab(Showcase, () => (
  <Box width={584} height={360}>
    {PLACES.map(place => (
      <Box {...place} width={SLOT} height={SLOT} />
    ))}
  </Box>
));
