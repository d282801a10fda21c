import { space } from '#art/theme';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  Button,
  Component,
  clamp,
  type Fields,
  type Label,
  Nested,
  type Node,
  prefab,
  Row,
  Sprite,
} from '#engine';
import { Alert } from '#ui/kit/alert';
import { FullWindow, Inset, SmallButton, SmallPrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { saveLevel } from '../../visit/levelFile';
import { art } from '../art';
import { levelName, type RelationGraph } from '../level';
import { type Boxes, boxesOf } from './Boxes';
import { editorBoard, type PersonControl } from './PersonControl';
import { type DraftHead, type HeadValues, NO_VALUES, RelationDraft, wholeNumber } from './RelationDraft';

/** What a finger does on a head of the board. */
enum LineState {
  /** Moves it. */
  NONE = 0,
  /** The next two taps draw a line, with an arrow or plain. */
  ARROW = 1,
  FAKER = 2,
  /** A tap opens its values, the next one saves them. */
  VALUE = 3,
}

const MOST_HEADS = 12;
/** Picked heads are laid out side by side, with this number in a row and this gap between them. */
const ARRIVAL = { columns: 4, gap: 140 };

function arrivalOf(place: number) {
  const { columns, gap } = ARRIVAL;
  return { x: ((place % columns) - (columns - 1) / 2) * gap, y: (1 - Math.floor(place / columns)) * gap };
}

/** A head of the pick list. */
class PersonHead extends Component {
  nickName!: Label;
}

const personHead = prefab(PersonHead, f => (
  <Sprite picture={art.mat()} width={44} height={44} add={<Button />}>
    <Text bind={f.nickName} bold={true} />
  </Sprite>
));

/** The level editor of both relation puzzles. They differ in their boxes and in the file that they make of them. */
export abstract class RelationEditor extends UIBaseWindow {
  settings!: Boxes;
  values!: Boxes;
  chooseView!: Node;
  board!: PersonControl;
  drawLabel!: Label;
  private _draft = new RelationDraft();
  private _status = LineState.NONE;
  /** The first end of a line, or the head whose values are open. */
  private _chosen: DraftHead | undefined;

  protected abstract levelOf(draft: RelationDraft, settings: Readonly<Record<string, string>>): RelationGraph;

  protected override onLoad(): void {
    super.onLoad();
    this.settings.box('count').onEnd = () => this.refresh();
    this.board.onTap = head => this.onHeadTap(head);
    this.refresh();
  }

  onClick_moveBtn(): void {
    this.setStatus(LineState.NONE);
  }

  onClick_arrowBtn(): void {
    this.setStatus(LineState.ARROW);
  }

  onClick_fakerBtn(): void {
    this.setStatus(LineState.FAKER);
  }

  onClick_ValueBtn(): void {
    this.setStatus(LineState.VALUE);
  }

  onClick_updateBtn(): void {
    this._draft.lines = [];
    this.setStatus(LineState.NONE);
  }

  onClick_exportBtn(): void {
    this.setStatus(LineState.NONE);
    const level = this.levelOf(this._draft, this.settings.read());
    saveLevel(levelName(level.stageId), level);
    this._draft = new RelationDraft();
    this.settings.fill();
    this.refresh();
    Alert.show(Locale('relation.editor.next'));
  }

  private setStatus(status: LineState): void {
    this.saveValues();
    this._status = status;
    this._chosen = undefined;
    this.refresh();
  }

  private onHeadTap(head: DraftHead): void {
    if (this._status === LineState.VALUE) this.toggleValues(head);
    else if (this._status !== LineState.NONE) this.chooseEnd(head);
    this.refresh();
  }

  private chooseEnd(head: DraftHead): void {
    if (this._chosen) {
      this._draft.addLine(this._chosen, head, this._status === LineState.ARROW);
      this.setStatus(LineState.NONE);
    } else {
      this._chosen = head;
    }
  }

  private toggleValues(head: DraftHead): void {
    this.saveValues();
    this._chosen = head === this._chosen ? undefined : head;
    this.values.fill(head.values);
  }

  private get openHead(): DraftHead | undefined {
    return this._status === LineState.VALUE ? this._chosen : undefined;
  }

  private saveValues(): void {
    if (this.openHead) this.openHead.values = { ...NO_VALUES, ...this.values.read() };
  }

  private refresh(): void {
    const { _chosen: chosen, _status: status } = this;
    this.board.canMove = status === LineState.NONE;
    this.board.show(this._draft, chosen);
    this.values.node.active = this.openHead !== undefined;
    this.drawLabel.text = chosen
      ? LocaleFormat(this.openHead ? 'relation.editor.open' : 'relation.editor.secondEnd', chosen.index)
      : Locale(`relation.editor.${LineState[status]}`);
    this.showPickList();
  }

  private showPickList(): void {
    const { heads } = this._draft;
    const length = clamp(wholeNumber(this.settings.box('count').text), 0, MOST_HEADS);
    const left = Array.from({ length }, (_, i) => i).filter(number => !heads.some(({ index }) => index === number));
    UpdateLayoutItemList(this.chooseView, personHead, left, (node, number) => {
      node.name = `Pick${number}`;
      node.getComponent(PersonHead)!.nickName.text = String(number);
      node.getComponent(Button)!.onClick = () => {
        this._draft.addHead(number, arrivalOf(heads.length));
        this.refresh();
      };
    });
  }
}

interface EditorBoxes {
  readonly title: string;
  /** Between the stage's id and the number of heads. */
  readonly settings: readonly string[];
  /** After those that every head has. */
  readonly values: readonly (keyof HeadValues)[];
}

const tool = { width: 112 };

export const editorLayout = (f: Fields<RelationEditor>, { title, settings, values }: EditorBoxes) => (
  <FullWindow
    title={title}
    corner={<SmallPrimaryButton name="exportBtn" text="#relation.editor.export" />}
    padding={[space.small, 22, 28, 22]}
  >
    <Nested of={boxesOf(['stageId', ...settings, 'count'])} name="Settings" bind={f.settings} />
    <Row bindNode={f.chooseView} gap={space.tight} height={44} />
    <Inset grow={1} padding={space.tight}>
      <Nested of={editorBoard} name="Board" bind={f.board} grow={1} />
    </Inset>
    <Text bind={f.drawLabel} size="small" tone="gold" align="center" />
    <Box height={70}>
      <Nested of={boxesOf(['links', 'ends', 'main', 'icon', ...values])} name="Values" bind={f.values} />
    </Box>
    <Row justify="between">
      <SmallButton name="moveBtn" text="#relation.editor.move" {...tool} />
      <SmallButton name="arrowBtn" text="#relation.editor.arrow" {...tool} />
      <SmallButton name="fakerBtn" text="#relation.editor.plain" {...tool} />
      <SmallButton name="ValueBtn" text="#relation.editor.values" {...tool} />
      <SmallButton name="updateBtn" text="#relation.editor.clear" {...tool} />
    </Row>
  </FullWindow>
);
