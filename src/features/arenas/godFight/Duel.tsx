import { Component, Nested, prefab, Sprite } from '#engine';
import type { GodFightPlayerInfo } from '#protocol/godFightV1';
import { art } from './art';
import { type Entrant, entrantColumn } from './Entrant';

/** The two sides of a match, each on its flag. */
export class Duel extends Component {
  left!: Entrant;
  right!: Entrant;

  show(left: GodFightPlayerInfo | null | undefined, right: GodFightPlayerInfo | null | undefined): void {
    this.left.setData(left);
    this.right.setData(right);
  }
}

export const duel = prefab(Duel, f => (
  <Sprite picture={art.duel()} width={480} height={220}>
    <Nested of={entrantColumn} name="Left" bind={f.left} x={-128} />
    <Nested of={entrantColumn} name="Right" bind={f.right} x={132} />
  </Sprite>
));
