/*
 * Lets the player tick the qualities that the quick choice covers. The panel reads the choices,
 * gives one cell to each, and on a tap saves the opposite value and reads them all again. The
 * ticks therefore show what quickChoices returns after the save, and no cell changes its own
 * state.
 */
import { piece, qualityBack, qualityBox } from '#art/pieces';
import { color, space } from '#art/theme';
import { LocaleFormat } from '#core/text/Locale';
import { UIRoot } from '#core/UIRoot';
import { Box, Column, Fill, type Label, type Node, prefab, Sprite } from '#engine';
import { closeWithTween } from '#ui/kit/alert';
import { ChoiceItem, ListView } from '#ui/kit/list';
import { Shade, Sheet, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { type QuickChoice, quickChoices, saveQuickChoice } from './quickChoice';

const TILE = 78;

/** A quality and its tick. The whole cell takes the tap. */
export class EquipQuickDecomChooseCellOne extends ChoiceItem<QuickChoice> {
  quality!: Sprite;
  qualityBorder!: Sprite;
  grade!: Label;
  tick!: Node;
  /**
   * The quality that the cell stands for; 0 until OnInitItem has run.
   */
  id = 0;

  /**
   * Takes its entry by the index of the cell, so the order of the array is the order of the cells.
   * The id picks the back, the border and the grade text alike.
   */
  override OnInitItem(choices: readonly QuickChoice[]): void {
    const { id, bool } = choices[this._index];
    this.id = id;
    this.tick.active = bool;
    this.quality.path = qualityBack(id);
    this.qualityBorder.path = qualityBox(id);
    this.grade.text = LocaleFormat('tips.grade', id);
  }
}

const chooseCell = prefab(EquipQuickDecomChooseCellOne, f => (
  <Column width={88} height={128} gap={space.tight} align="center" justify="center">
    <Box width={TILE} height={TILE}>
      <Sprite bind={f.quality} width={TILE} height={TILE} />
      <Sprite bind={f.qualityBorder} width={TILE} height={TILE} />
      <Title bind={f.grade} size="heading" tone="white" outlineColor={color.nightDeep} outlineWidth={3} />
    </Box>
    <Sprite path={piece.control.check}>
      <Sprite name="mark" bindNode={f.tick} path={piece.control.check_on} active={false} />
    </Sprite>
  </Column>
));

/** Which qualities of equipment the quick choice takes apart. Each tap is saved at once. */
export class EquipDecomponseTipsNew extends UIBasePanel {
  listView!: ListView<QuickChoice>;

  static openEquipQuickTips(): void {
    // Filled before it joins the layer, so the list has its cells when the panel appears.
    const tips = equipQuickTips.make();
    tips.updatePageView();
    UIRoot.instance.tipsUILayer.addChild(tips.node);
  }

  onClick_BtnClose(): void {
    closeWithTween(this.node);
  }

  /**
   * Runs at opening and again after each tap. It must set the handler anew, too, because the
   * handler holds the array of this pass: with an old one, a second tap on the same cell would
   * save the same value again.
   */
  private updatePageView(): void {
    const choices = quickChoices();
    this.listView.InitCallBackParam({ target: this, OnItemClick: (_, index) => this.flip(choices[index]) });
    this.listView.InitWithNum(choices.length, choices);
  }

  /**
   * Turns the value that the cell showed when it was tapped: a ticked quality is saved as false,
   * an unticked one as true. Saving comes first, as the refresh reads the choices back.
   */
  private flip({ id, bool }: QuickChoice): void {
    saveQuickChoice({ id, bool: !bool });
    this.updatePageView();
  }
}

export const equipQuickTips = prefab(EquipDecomponseTipsNew, f => (
  <Fill>
    <Shade />
    <Sheet title="#tips.quickChoice">
      <Text text="#tips.quickChoiceHelp" tone="soft" align="center" />
      <ListView
        name="grades"
        bind={f.listView}
        m_CellGameObject={chooseCell}
        m_Row={5}
        m_Spacing={space.small}
        m_SpacingBetween={space.tight}
        height={276}
      />
    </Sheet>
  </Fill>
));
