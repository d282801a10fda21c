import { space } from '#art/theme';
import { Box, Component, prefab, Scroll, type ScrollView, Sprite } from '#engine';
import { art } from './art';
import { type PanelPrefab, panelsOf } from './composition';
import type { ResultPanel } from './panels/ResultPanel';
import type { ShownResult } from './ShownResult';

const EDGE = 12;

/** The panels of a result, one below the other. The board is as high as they are, and scrolls if there is less room. */
export class PanelBoard extends Component {
  resultBg!: Sprite;
  scrollView!: ScrollView;
  private readonly _panels = new Map<PanelPrefab, ResultPanel>();

  /** A panel is made when it is first needed, and kept. */
  updateView(result: ShownResult): void {
    const shown = panelsOf(result);
    this.node.active = shown.length > 0;
    this.resultBg.picture = art.board(result.mood);
    for (const panel of this._panels.values()) panel.node.active = false;
    for (const [place, layout] of shown.entries()) {
      const panel = this._panels.get(layout) ?? this.make(layout);
      panel.node.active = true;
      panel.node.priority = place;
      panel.updateView(result);
    }
  }

  fit(room: number): void {
    const needed = this.scrollView.content.height + 2 * EDGE;
    this.node.height = Math.min(needed, room);
    // Where nothing scrolls, a tap on the board closes the result like any other.
    this.scrollView.enabled = needed > room;
  }

  private make(layout: PanelPrefab): ResultPanel {
    const panel = layout.make();
    this._panels.set(layout, panel);
    this.scrollView.content.addChild(panel.node);
    return panel;
  }
}

export const panelBoard = prefab(PanelBoard, f => (
  <Box width={608} height={0} add={<Sprite bind={f.resultBg} picture={art.board('win')} />}>
    <Scroll bind={f.scrollView} left={EDGE} right={EDGE} top={EDGE} bottom={EDGE} gap={space.medium} padding={12} />
  </Box>
));
