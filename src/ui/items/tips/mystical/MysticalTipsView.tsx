import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Grid, type Label, type Node, prefab, Row, Scroll } from '#engine';
import { Heading, Inset, Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { MysticalListItem, mysticalListItem } from './MysticalListItem';

const IN_A_ROW = 4;

/** Advice for a stage of the mystical realm: who may be fielded, what the enemy does, and what helps. */
export class MysticalTipsView extends UIBaseWindow<tpl.MysticalDictTpl> {
  tips1!: Label;
  tips2!: Label;
  /** For roles that fit into one row. */
  content1!: Node;
  /** For more; they stand in `content`. */
  content2!: Node;
  content!: Node;

  static open(stage: tpl.MysticalDictTpl): void {
    WindowKit.instance.PushView(mysticalView, stage);
  }

  protected override initView(): void {
    const stage = this.initData;
    const npcs = elements(stage, 'myNpc').flatMap(id => dal.tploader.npcInstance.getTpl(id) ?? []);
    const fitsRow = npcs.length <= IN_A_ROW;
    this.content1.active = fitsRow;
    this.content2.active = !fitsRow;
    UpdateLayoutItemList(fitsRow ? this.content1 : this.content, mysticalListItem, npcs, (node, npc) =>
      node.getComponent(MysticalListItem)!.showNpc(npc),
    );
    this.tips1.text = LocaleDesc(stage.enemyAnalysis());
    this.tips2.text = LocaleDesc(stage.copingStrategy());
  }
}

export const mysticalView = prefab(MysticalTipsView, f => (
  <Popup title="#tips.stageAdvice" gap={space.small}>
    <Inset padding={[16, 12, 6, 12]}>
      <Row name="content1" bindNode={f.content1} gap={space.tight} justify="center" />
      <Scroll name="content2" bindNode={f.content2} height={380}>
        <Grid name="roles" bindNode={f.content} columns={IN_A_ROW} gap={space.tight} justify="center" />
      </Scroll>
    </Inset>
    <Heading text="#tips.enemyAnalysis" />
    <Text bind={f.tips1} lineHeight={32} />
    <Heading text="#tips.copingStrategy" />
    <Text bind={f.tips2} lineHeight={32} />
  </Popup>
));
