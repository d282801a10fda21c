import { Component, prefab, Row } from '#engine';
import { Progress } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { WAVES } from '../rules';

/** The waves won in a tier. */
export class ExerciseLandProgressItem extends Component {
  bar!: ProgressBarComp;

  updateView(process: number): void {
    this.bar.showCount(process, WAVES);
  }
}

export const tierProgress = prefab(ExerciseLandProgressItem, f => (
  <Row>
    <Progress name="Waves" bind={f.bar} width={150} color="gold" text="own" />
  </Row>
));
