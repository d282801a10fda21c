import { color } from '#art/theme';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, clamp, type EditBox, Nested, type Node, prefab, type Touch } from '#engine';
import { InputField } from '#ui/kit/look';
import { type PersonLine, personLine } from '../board/PersonLine';
import { HEAD_SIZE, type RelationHead, relationHead } from '../board/RelationHead';
import { type DraftHead, type DraftLine, type RelationDraft, wholeNumber } from './RelationDraft';

/** A drawn line, with the box for the key of its text. */
class PersonLines extends Component {
  line!: PersonLine;
  editBoxStr!: EditBox;

  show(line: DraftLine): void {
    const { from, to, isArrow } = line;
    this.node.name = `Line${from.index}_${to.index}`;
    this.line.setLineStyle({ startPoint: from.position, endPoint: to.position, isRevealed: isArrow }, '');
    this.editBoxStr.node.position = this.line.node.position;
    this.editBoxStr.text = line.text;
    this.editBoxStr.onChange = ({ text }) => (line.text = text);
  }
}

const editorLine = prefab(PersonLines, f => (
  <Box width={0} height={0}>
    <Nested of={personLine} bind={f.line} />
    <InputField
      name="Key"
      bind={f.editBoxStr}
      placeholder="#relation.editor.key"
      width={136}
      height={38}
      fontSize={16}
    />
  </Box>
));

/** The editor's board: it shows a draft, lets its heads be moved and tells of taps on them. */
export class PersonControl extends Component {
  touchNode!: Node;
  lineNode!: Node;
  canMove = true;
  onTap: (head: DraftHead) => void = () => {};
  private _draft!: RelationDraft;
  private _chosen: DraftHead | undefined;
  private readonly _views = new Map<DraftHead, RelationHead>();

  show(draft: RelationDraft, chosen: DraftHead | undefined): void {
    if (draft !== this._draft) this.clear();
    this._draft = draft;
    this._chosen = chosen;
    this.redraw();
  }

  private clear(): void {
    for (const { node } of this._views.values()) node.destroy();
    this._views.clear();
  }

  private redraw(): void {
    for (const head of this._draft.heads) this.showHead(this._views.get(head) ?? this.addView(head), head);
    UpdateLayoutItemList(this.lineNode, editorLine, this._draft.lines, (node, line) =>
      node.getComponent(PersonLines)!.show(line),
    );
  }

  private showHead(view: RelationHead, head: DraftHead): void {
    const { index, position, values } = head;
    const icon = wholeNumber(values?.icon);
    if (icon > 0) view.showPicture(icon);
    else view.showStranger();
    view.mat.tint = head === this._chosen ? color.cinnabar : color.gold;
    view.showName(`${index} (${position.x},${position.y})`);
    view.node.position = position;
  }

  private addView(head: DraftHead): RelationHead {
    const view = relationHead.make();
    view.node.name = `Seat${head.index}`;
    view.node.on('touchMove', touch => this.move(head, touch));
    view.node.on('touchEnd', ({ isDrag }) => isDrag || this.onTap(head));
    this.touchNode.addChild(view.node);
    this._views.set(head, view);
    return view;
  }

  private move(head: DraftHead, touch: Touch): void {
    if (!this.canMove) return;
    const { x, y } = this.touchNode.toLocal(touch);
    const within = (value: number, room: number) =>
      Math.trunc(clamp(value, (HEAD_SIZE - room) / 2, (room - HEAD_SIZE) / 2));
    head.position = { x: within(x, this.node.width), y: within(y, this.node.height) };
    this.redraw();
  }
}

export const editorBoard = prefab(PersonControl, f => (
  <Box>
    <Box bindNode={f.lineNode} width={0} height={0} />
    <Box bindNode={f.touchNode} width={0} height={0} />
  </Box>
));
