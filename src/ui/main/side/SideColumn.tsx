import { Column, type Node, prefab, Scroll, type ScrollView, Sprite, stopTweens, tween } from '#engine';
import { SignButton } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { frameArt } from '../art/frameArt';
import { BUTTON_STEP, COLUMN_WIDTH } from './columnHeight';
import type { FeatureButton } from './FeatureButton';

/** Units a second. */
const FOLDING_SPEED = 3000;
const UNFOLDED_ANGLE = 180;

/** Buttons one below the other, with an arrow that folds all but the first away. */
export class SideColumn extends UIBasePanel {
  scrollView!: ScrollView;
  switchBtn!: Node;
  private readonly _buttons: FeatureButton[] = [];
  private _limit = 0;
  private _isExpanded = true;

  addButton(button: FeatureButton): void {
    this._buttons.push(button);
    this.scrollView.content.addChild(button.node);
  }

  /** Fits the column to the buttons that are shown now. */
  updateArrow(limit: number): void {
    const { node } = this.scrollView;
    const count = this.shownButtons.length;
    this._limit = limit;
    this.node.active = count > 0;
    this.switchBtn.active = count > 1;
    stopTweens(node);
    node.height = this.wantedHeight;
  }

  onClick_BtnUp(): void {
    const { scrollView } = this;
    this._isExpanded = !this._isExpanded;
    this.switchBtn.angle = this._isExpanded ? UNFOLDED_ANGLE : 0;
    scrollView.scrollTo(0, 0, 0);
    scrollView.interactable = this._isExpanded;
    const height = this.wantedHeight;
    stopTweens(scrollView.node);
    tween(scrollView.node)
      .to(Math.abs(height - scrollView.node.height) / FOLDING_SPEED, { height })
      .start();
  }

  private get shownButtons(): FeatureButton[] {
    return this._buttons.filter(({ node }) => node.active);
  }

  private get wantedHeight(): number {
    const heights = this.shownButtons.map(({ sizeH }) => sizeH);
    if (!this._isExpanded) return heights[0] ?? BUTTON_STEP;
    const all = heights.reduce((sum, height) => sum + height, 0);
    return Math.min(all, this._limit);
  }
}

export const sideColumn = prefab(SideColumn, f => (
  <Column width={COLUMN_WIDTH} align="center" gap={4} padding={[0, 0, 8, 0]}>
    <Sprite picture={frameArt.rail()} width={84} centerX={0} top={2} bottom={0} />
    <Scroll bind={f.scrollView} width={COLUMN_WIDTH} height={BUTTON_STEP} />
    <SignButton sign="down" name="BtnUp" bindNode={f.switchBtn} width={42} height={42} angle={UNFOLDED_ANGLE} />
  </Column>
));
