import { Align, Component, Mask, Node, ScrollView, type Sized } from '#engine';

/** Where a scroll bar stands. */
export enum NewListBarPosition {
  NONE = 0,
  LEFT = 1,
  RIGHT = 2,
  TOP = 3,
  BOTTOM = 4,
}

const SIZE = 300;

/**
 * Gives a scroll view the nodes that it needs: a masked "view" as large as itself, and the "content" in it, both placed
 * from their top left corners. A layout may bring its own ones, by the same names.
 */
export class ListViewStyle extends Component implements Sized {
  static override readonly single = true;
  static override readonly needs = [ScrollView];

  /** For lists that get their size from nowhere else. */
  naturalWidth(): number {
    return SIZE;
  }
  naturalHeight(): number {
    return SIZE;
  }

  /** Builds the nodes that are missing, and returns the content. May be called before the component loads. */
  build(): Node {
    const { node } = this;
    const known = node.getChildByPath('view/content');
    if (known) return known;
    if (node.width === 0 && !node.autoWidth) node.setSize(SIZE, SIZE);
    const view = node.getChildByName('view') ?? this.buildView();
    const content = new Node('content');
    content.setAnchor(0, 1);
    view.addChild(content);
    Object.assign(node.getComponent(ScrollView)!, { content, fades: true });
    return content;
  }

  protected override onLoad(): void {
    this.build();
  }

  private buildView(): Node {
    const { node } = this;
    const view = new Node('view');
    view.setAnchor(0, 1);
    view.setSize(node.width, node.height);
    view.addComponent(Mask);
    Object.assign(view.addComponent(Align), { left: 0, right: 0, top: 0, bottom: 0 });
    node.addChild(view);
    return view;
  }
}
