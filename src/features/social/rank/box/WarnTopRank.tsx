import { Component, prefab, tween } from '#engine';
import { Tag } from '#ui/kit/look';

const FADE = 0.6;

/** Blinks on a rank box while a rival is close. */
export class WarnTopRank extends Component {
  protected override start(): void {
    tween(this.node).to(FADE, { opacity: 110 }).to(FADE, { opacity: 255 }).repeat().start();
  }
}

export const warnTopRank = prefab(WarnTopRank, () => <Tag text="#rank.chased" />);
