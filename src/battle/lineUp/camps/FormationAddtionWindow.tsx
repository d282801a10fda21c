import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, prefab, Row, Scroll, type ScrollView, Sprite } from '#engine';
import { ECampAttributeType, EWindowType } from '#enums';
import type { FormationAddition } from '#roles/lineUps/campBonus';
import { Popup, SecondaryButton } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { type FormationAddtionItem, formationAddtionItem } from './FormationAddtionItem';

/** All camp bonuses, with those of one side lit. */
export class FormationAddtionWindow extends UIBaseWindow<FormationAddition['additionMap']> {
  addtionPar!: ScrollView;

  protected override initView(): void {
    const { normal = 0, emperor = 0 } = Object.fromEntries(this.initData);
    dal.battle.log.trace?.(`激活的阵营信息：${JSON.stringify({ normal, emperor })}`);
    const rows = dal.tploader.campAttributeTpl.getListByType(ECampAttributeType.NORMAL) ?? [];
    for (const row of rows.toSorted((a, b) => a.sort() - b.sort())) this.addItem().updateView(row, row.id() === normal);
    this.addItem().updateFairyView();
    this.addItem().updateEmperorView(emperor);
  }

  onClick_BtnRestrain(): void {
    WindowKit.instance.OpenWindow(EWindowType.FORMATION_RESTRAIN);
  }

  private addItem(): FormationAddtionItem {
    const item = formationAddtionItem.make();
    this.addtionPar.content.addChild(item.node);
    return item;
  }
}

export default prefab(FormationAddtionWindow, f => (
  <Popup title="#lineUp.campBonus" width={620} gap={space.small}>
    <Box height={810}>
      <Sprite path={piece.panel.tips} left={-6} right={-6} top={-6} bottom={0} />
      <Scroll bind={f.addtionPar} left={15} right={15} top={12} bottom={18} />
    </Box>
    <Row justify="center">
      <SecondaryButton name="BtnRestrain" text="#lineUp.restraint" />
    </Row>
  </Popup>
));
