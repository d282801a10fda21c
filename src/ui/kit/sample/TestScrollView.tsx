import { piece } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { Component, Label, prefab, Sprite } from '#engine';
import { SuperScrollView } from '../scroll';
import { SamplePage } from './SamplePage';

class GridItem extends Component {
  label!: Label;
}

const item = prefab(GridItem, f => (
  <Sprite path={piece.row.plain} width={106} height={80}>
    <Label bind={f.label} fontSize={textSize.heading} color={color.inkSoft} />
  </Sprite>
));

/** A grid of 500 numbers that fly in. */
export class TestScrollView extends Component {
  scrollView!: SuperScrollView;

  protected override start(): void {
    this.scrollView.onItemRender = (index, node) => {
      node.getComponent(GridItem)!.label.text = String(index + 1);
    };
    this.scrollView.itemCount = 500;
  }
}

export const testScrollView = prefab(TestScrollView, f => (
  <SamplePage>
    <SuperScrollView bind={f.scrollView} itemPrefab={item} spacing={{ x: 8, y: 8 }} isUseAni={true} grow={1} />
  </SamplePage>
));
