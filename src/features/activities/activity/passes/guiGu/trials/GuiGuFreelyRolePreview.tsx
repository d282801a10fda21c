import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Grid, type Label, type Node, prefab } from '#engine';
import { MysticalListItem, mysticalListItem } from '#ui/items/tips/mystical/MysticalListItem';
import { Inset, Popup, Text } from '#ui/kit/look';
import { ActivityPopup } from '../../../frame';

function npcOf(id: number): tpl.NpcInstanceTpl[] {
  const npc = dal.tploader.npcInstance.getTpl(id);
  if (!npc) console.warn('找不到NpcInstanceTpl', id);
  return npc ? [npc] : [];
}

/** The roles that a trial lends, each with a word on what it is good for. */
export class GuiGuFreelyRolePreview extends ActivityPopup<tpl.GuiGuFreelyFightTpl> {
  description!: Label;
  content!: Node;

  protected get runId(): number {
    return this.initData.activityId();
  }

  protected override initView(): void {
    const npcs = elements(this.initData, 'npcSelf').flatMap(id => (id === 0 ? [] : npcOf(id)));
    this.description.text = LocaleDesc(this.initData.description());
    UpdateLayoutItemList(this.content, mysticalListItem, npcs, (node, npc) =>
      node.getComponent(MysticalListItem)!.showNpc(npc),
    );
  }
}

export default prefab(GuiGuFreelyRolePreview, f => (
  <Popup title="#guiGu.lentTitle" gap={space.small}>
    <Text bind={f.description} tone="soft" align="center" />
    <Inset padding={[16, 12, 6, 12]}>
      <Grid name="Roles" bindNode={f.content} columns={4} gap={space.tight} justify="center" />
    </Inset>
  </Popup>
));
