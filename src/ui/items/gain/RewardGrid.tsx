import type { ItemIconParamsInfo } from '#config/values';
import { Component, Grid, type Layout, Node, prefab, Scroll, type ScrollView, stopTweens, tween } from '#engine';
import { ItemIcon } from '../icon';

const CELL = { width: 120, height: 155 };
export const MOST_IN_A_ROW = 5;
const MOST_ROWS = 2;
/** Seconds from one icon to the next. */
const STEP = 0.1;
const SCALE = { small: 0.6, final: 0.8 };
/** Leaves room for the name below the icon. */
const ICON_Y = 14;
/** Width of a name before the icon is scaled. It may be wider than its icon, but keeps clear of the next one. */
const NAME_WIDTH = 144;

/** Gained things, which come in one after the other. Beyond two rows it scrolls along with them. */
export class RewardGrid extends Component {
  scrollView!: ScrollView;
  contentLayout!: Layout;

  show(records: readonly ItemIconParamsInfo[]): void {
    const { scrollView, contentLayout } = this;
    const columns = Math.min(records.length, MOST_IN_A_ROW);
    const rows = Math.ceil(records.length / MOST_IN_A_ROW);
    this.node.setSize(columns * CELL.width, Math.min(rows, MOST_ROWS) * CELL.height);
    contentLayout.columns = columns;
    // Where nothing scrolls, a tap between the icons closes the popup.
    scrollView.enabled = rows > MOST_ROWS;

    stopTweens(contentLayout.node);
    contentLayout.node.removeAllChildren();
    const entries = tween(contentLayout.node);
    for (const record of records) entries.call(() => this.bringIn(record)).delay(STEP);
    entries.start();
  }

  private bringIn(record: ItemIconParamsInfo): void {
    const { scrollView, contentLayout } = this;
    const cell = new Node(String(contentLayout.node.children.length));
    cell.setSize(CELL.width, CELL.height);
    const icon = ItemIcon.create();
    icon.updateView(record);
    icon.nameLabel.node.width = NAME_WIDTH;
    icon.node.y = ICON_Y;
    icon.node.opacity = 0;
    cell.addChild(icon.node);
    contentLayout.node.addChild(cell);
    tween(icon.node)
      .to(STEP, { opacity: 255, scale: SCALE.small })
      .to(STEP / 2, { scale: SCALE.final })
      .start();

    if (!scrollView.enabled) return;
    this.node.layoutNow();
    scrollView.scrollTo(0, scrollView.maxOffset.y, STEP);
  }
}

export const rewardGrid = prefab(RewardGrid, f => (
  <Scroll bind={f.scrollView} width={CELL.width} height={CELL.height}>
    <Grid bind={f.contentLayout} />
  </Scroll>
));
