import type { RelationPoint } from './relation/level';
import { RelationModel } from './relation/RelationModel';

/** The puzzle in which a head only stays on its own slot. */
export class PersonRelation extends RelationModel<RelationPoint> {
  get isSolved(): boolean {
    return this.points.every(({ main }) => main);
  }

  /** The first hidden head to which a line leads from a known one. */
  get hintedPoint(): RelationPoint | undefined {
    return this.points
      .flatMap(({ main, linePoint }) => (main ? linePoint : []))
      .map(index => this.mapMainPointListData.get(index))
      .find(point => point && !point.main);
  }
}
