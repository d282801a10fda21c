import { piece } from '#art/pieces';
import { color, radius } from '#art/theme';
import { Box, Button, Component, type Label, type Node, prefab, Shapes, Sprite, whole } from '#engine';
import { ListView, ListViewItem } from '#ui/kit/list';
import { Divider, Text, TouchWall } from '#ui/kit/look';

export interface Choice {
  readonly key: number;
  /** As it is shown. */
  readonly val: string;
}

const WIDTH = 164;
const HEAD = 48;
const ROW = 52;
/** Reaches over any screen, wherever the drop-down stands. */
const EVERYWHERE = 4000;

const arrowDown = [
  { x: -8, y: 5 },
  { x: 8, y: 5 },
  { x: 0, y: -6 },
];

class DropDownCell extends ListViewItem<Choice> {
  title!: Label;
  line!: Node;
  private _choice!: Choice;

  override OnInitItem(choices: readonly Choice[]): void {
    this._choice = choices[this._index];
    this.title.text = this._choice.val;
    this.line.active = this._index < choices.length - 1;
  }

  override handleTouchEnd(): void {
    this.triggerCallBackParam('OnItemClick', this._choice);
  }
}

const cell = prefab(DropDownCell, f => (
  <Box width={WIDTH} height={ROW}>
    <Text bind={f.title} size="small" tone="white" wrap={false} />
    <Divider bindNode={f.line} left={14} right={14} bottom={-4} />
  </Box>
));

/** A choice of zones or groups. It folds out over what stands before it in the layout. */
export class DropDown extends Component {
  head!: Button;
  caption!: Label;
  arrow!: Node;
  /** All around the open list: a tap there closes it. */
  outside!: Node;
  sheet!: Node;
  list!: ListView<Choice>;
  maxViewCount = 5;
  /** Hears of a tapped row. The list stays open, and the caption as it is. */
  onPick: (choice: Choice) => void = () => {};
  private _choices: readonly Choice[] = [];

  get isOpen(): boolean {
    return this.sheet.active;
  }
  set isOpen(isOpen: boolean) {
    this.sheet.active = isOpen;
    this.outside.active = isOpen;
    this.arrow.scaleY = isOpen ? -1 : 1;
    if (isOpen) this.fillList();
  }

  setChoices(choices: readonly Choice[]): void {
    this._choices = choices;
    if (this.isOpen) this.fillList();
  }

  protected override onLoad(): void {
    this.head.onClick = () => {
      this.isOpen = !this.isOpen;
    };
    this.outside.on('touchEnd', this.close, this);
    this.list.InitCallBackParam({ target: this, OnItemClick: (_node, index) => this.onPick(this._choices[index]) });
  }

  protected override onEnable(): void {
    this.close();
  }

  private close(): void {
    this.isOpen = false;
  }

  private fillList(): void {
    this.sheet.height = ROW * Math.max(1, Math.min(this._choices.length, this.maxViewCount));
    this.sheet.layoutNow();
    this.list.InitWithNum(this._choices.length, this._choices);
  }
}

const silk = { kind: 'box', radius: radius.medium, fill: color.night, stroke: color.gold, strokeWidth: 2 } as const;

export const dropDown = prefab(DropDown, f => (
  <Box width={WIDTH} height={HEAD}>
    <Box
      name="Outside"
      bindNode={f.outside}
      width={EVERYWHERE}
      height={EVERYWHERE}
      active={false}
      add={<TouchWall />}
    />
    <Button name="BtnDrop" bind={f.head} width={WIDTH} height={HEAD} add={<Sprite path={piece.mark.time} />}>
      <Text bind={f.caption} size="small" tone="light" wrap={false} x={-10} />
      <Shapes
        bindNode={f.arrow}
        shapes={[{ kind: 'polygon', points: arrowDown, fill: color.goldLight }]}
        width={16}
        height={12}
        right={18}
      />
    </Button>
    <Box bindNode={f.sheet} top={HEAD + 4} width={WIDTH} height={ROW} active={false} add={<Shapes shapes={[silk]} />}>
      <ListView name="Choices" bind={f.list} m_CellGameObject={cell} {...whole} />
    </Box>
  </Box>
));
