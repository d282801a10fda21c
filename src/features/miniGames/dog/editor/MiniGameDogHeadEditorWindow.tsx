import { color } from '#art/theme';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  type EditBox,
  engine,
  Fill,
  type Node,
  prefab,
  type Ref,
  Row,
  type Shape,
  Shapes,
  type Sprite,
  type Toggle,
  type Vec2,
} from '#engine';
import { SafeArea } from '#ui/kit/adapt/SafeArea';
import { Alert } from '#ui/kit/alert';
import { ListView } from '#ui/kit/list';
import {
  Card,
  Check,
  InputField,
  Scenery,
  SignButton,
  SmallButton,
  SmallPrimaryButton,
  Text,
  TouchWall,
} from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { findLevel, saveLevel } from '../../visit/levelFile';
import { dogArt } from '../art';
import {
  AREA,
  type DogLevel,
  dogLevelPath,
  gridRecord,
  MiniGameDogHeadConfig,
  type MiniGameDogHeadGrid,
  pieceCells,
} from '../level';
import { EditorItem, editorItem } from './EditorItem';
import { editorMenuItem } from './EditorMenuItem';

const NONE = -1;
const SMALLEST_SCALE = 0.2;

const numberIn = (box: EditBox): number => Number(box.text) || 0;

/** Makes and changes the levels of the dog game. Backspace deletes the selected piece, Space brings it to the top. */
export class MiniGameDogHeadEditorWindow extends UIBaseWindow {
  bg!: Sprite;
  unitNode!: Node;
  menuNode!: Node;
  listView!: ListView<number>;
  selectionNode!: Node;
  levelEditBox!: EditBox;
  mapEditBox!: EditBox;
  beeEditBox!: EditBox;
  timeEditBox!: EditBox;
  scaleEditBox!: EditBox;
  flipToggle!: Toggle;
  private _pieces: MiniGameDogHeadGrid[] = [];
  private _selected = NONE;
  /** The number of the level in hand; empty until one has been typed. */
  private _level = '';

  protected override onLoad(): void {
    super.onLoad();
    const { grid, evtEditorAdd, evtEditorDelete, evtEditorUpdate } = dal.miniGameDogHead;
    grid.initGridInfo(AREA);
    this.listen(evtEditorAdd, this.addUnit);
    this.listen(evtEditorDelete, this.deleteUnit);
    this.listen(evtEditorUpdate, this.updateInfoUnit);
    engine.input.on('keyDown', this.onKey, this);
    this.bg.node.on('touchEnd', () => this.select(NONE), this);
    this.levelEditBox.onEnd = () => this.onLevelEditEnd();
    this.mapEditBox.onEnd = () => this.showBackground();
    this.scaleEditBox.onEnd = () => this.onScaleEditEnd();
    this.flipToggle.onChange = ({ isOn }) => this.changeSelected({ isFlip: isOn });
    this.listView.InitWithNum(pieceCells.length, [...pieceCells.keys()]);
    this.showBackground();
    this.updateUnit();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    engine.input.offTarget(this);
  }

  onClick_BtnMenu(): void {
    this.menuNode.active = !this.menuNode.active;
    this.select(NONE);
  }

  onClick_BtnSave(): void {
    const level: DogLevel = {
      bgIndex: numberIn(this.mapEditBox),
      level: numberIn(this.levelEditBox),
      beeCount: numberIn(this.beeEditBox),
      time: numberIn(this.timeEditBox),
      unitInfos: this._pieces,
    };
    if (level.level > 0) saveLevel(this.levelEditBox.text, level);
    else Alert.show(Locale('miniGame.editor.noLevel'));
  }

  private addUnit(id: number): void {
    this._pieces.push(gridRecord(0, 0, id));
    this.updateUnit();
  }

  private deleteUnit(index: number): void {
    this._pieces.splice(index, 1);
    this.updateUnit();
  }

  private updateInfoUnit(info: MiniGameDogHeadGrid, index: number, redraws = false): void {
    this._pieces[index] = info;
    if (redraws) this.updateUnit();
  }

  private changeSelected(change: Partial<MiniGameDogHeadGrid>): void {
    const info = this._pieces[this._selected];
    if (info) this.updateInfoUnit({ ...info, ...change }, this._selected, true);
  }

  private onScaleEditEnd(): void {
    const scale = numberIn(this.scaleEditBox);
    if (scale >= SMALLEST_SCALE) this.changeSelected({ scale });
  }

  private onKey(key: string): void {
    if (!this._pieces[this._selected]) return;
    if (key === 'Backspace') dal.miniGameDogHead.evtEditorDelete.trigger(this._selected);
    if (key !== ' ') return;
    this._pieces.push(...this._pieces.splice(this._selected, 1));
    this.updateUnit();
  }

  /** Work in hand survives a mere look into the box, and getting its first number. */
  private async onLevelEditEnd(): Promise<void> {
    const [before, typed] = [this._level, this.levelEditBox.text];
    if (typed === before || typed === '') return;
    this._level = typed;
    const level = await findLevel<DogLevel>(BundleDefine.MiniGame, dogLevelPath(typed));
    if (!this.isValid || typed !== this._level) return;
    if (level || before !== '' || this._pieces.length === 0) this.loadLevelData(level);
  }

  private loadLevelData(level: DogLevel | undefined): void {
    this.mapEditBox.text = String(level?.bgIndex ?? 0);
    if (level) {
      this.beeEditBox.text = String(level.beeCount);
      this.timeEditBox.text = String(level.time);
    }
    this._pieces = [...(level?.unitInfos ?? [])];
    this._selected = NONE;
    this.showBackground();
    this.updateUnit();
  }

  private showBackground(): void {
    this.bg.picture = dogArt.bg(numberIn(this.mapEditBox));
  }

  private updateUnit(): void {
    UpdateLayoutItemList(this.unitNode, editorItem, this._pieces, (node, info, index) =>
      node.getComponent(EditorItem)!.init(index, info, () => this.select(index)),
    );
    this.select(this._selected);
  }

  private select(index: number): void {
    const info = this._pieces[index];
    this._selected = info ? index : NONE;
    this.selectionNode.active = info !== undefined;
    for (const item of this.unitNode.getComponentsInChildren(EditorItem)) item.showSelection(this._selected);
    if (!info) return;
    this.menuNode.active = false;
    this.scaleEditBox.text = String(info.scale);
    this.flipToggle.isOn = info.isFlip;
  }
}

function gridLines(): Shape[] {
  const { gridWidth, gridHeight } = MiniGameDogHeadConfig;
  const line = (...points: Vec2[]): Shape => ({
    kind: 'line',
    points,
    stroke: color.ink,
    strokeOpacity: 0.25,
    strokeWidth: 1,
  });
  const lines: Shape[] = [];
  for (let x = 0; x < AREA.width; x += gridWidth) lines.push(line({ x, y: 0 }, { x, y: AREA.height }));
  for (let y = 0; y < AREA.height; y += gridHeight) lines.push(line({ x: 0, y }, { x: AREA.width, y }));
  return lines;
}

const Field = ({ name, bind, text }: { name: string; bind: Ref<EditBox>; text?: string }) => (
  <Row gap={6} align="center">
    <Text text={`#miniGame.editor.${name}`} size="small" />
    <InputField name={name} bind={bind} text={text ?? ''} width={84} maxLength={5} />
  </Row>
);

export default prefab(MiniGameDogHeadEditorWindow, f => (
  <Fill>
    <Scenery bind={f.bg} />
    <Shapes name="Area" shapes={gridLines()} anchorX={0} anchorY={0} centerX={0} centerY={0} {...AREA}>
      <Box bindNode={f.unitNode} width={0} height={0} />
    </Shapes>
    <Fill add={<SafeArea />}>
      <SignButton sign="back" name="BtnClose" left={18} top={8} />
      <Row right={18} top={14} gap={12}>
        <SmallButton name="BtnMenu" text="#miniGame.editor.menu" />
        <SmallPrimaryButton name="BtnSave" text="#miniGame.editor.save" />
      </Row>
      <Card
        name="Menu"
        bindNode={f.menuNode}
        active={false}
        top={86}
        left={14}
        right={14}
        gap={12}
        align="center"
        add={<TouchWall />}
      >
        <Row gap={10}>
          <Field name="level" bind={f.levelEditBox} />
          <Field name="background" bind={f.mapEditBox} text="1" />
          <Field name="bees" bind={f.beeEditBox} text="5" />
          <Field name="time" bind={f.timeEditBox} text="8" />
        </Row>
        <ListView
          bind={f.listView}
          m_CellGameObject={editorMenuItem}
          m_Row={5}
          m_Spacing={8}
          width={552}
          height={316}
        />
      </Card>
      <Card
        name="Selection"
        bindNode={f.selectionNode}
        top={86}
        left={14}
        right={14}
        padding={14}
        align="center"
        add={<TouchWall />}
      >
        <Row gap={12} align="center">
          <Field name="scale" bind={f.scaleEditBox} />
          <Text text="#miniGame.editor.flip" size="small" />
          <Check name="Flip" bind={f.flipToggle} />
          <Text text="#miniGame.editor.keys" size="small" tone="soft" />
        </Row>
      </Card>
    </Fill>
  </Fill>
));
