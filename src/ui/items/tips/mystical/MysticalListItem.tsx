import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Button, Column, Component, type Label, prefab } from '#engine';
import { EHeadResType, EWindowType } from '#enums';
import { Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { Icon, type ItemIcon } from '../../icon';

function iconOfNpc(npc: tpl.NpcInstanceTpl): ItemIconParamsInfo {
  const role = dal.tploader.roleTpl.getRoleTpl(npc.roleId());
  return new ItemIconParamsInfo(EHeadResType.ROLE, npc.roleId(), 1, {
    quality: npc.quality(),
    level: npc.level(),
    roleOptions: { camp: npc.camp(), genius: role?.genius(), outline: role?.outline() },
    scale: 0.7,
  });
}

/** A role that a stage lends, with a word on what it is good for. */
export class MysticalListItem extends Component {
  item!: ItemIcon;
  propName!: Label;
  button!: Button;

  showNpc(npc: tpl.NpcInstanceTpl): void {
    this.updateIconView(iconOfNpc(npc), LocaleDesc(npc.desc()));
  }

  updateIconView(role: ItemIconParamsInfo, text: string): void {
    this.item.updateView(role);
    this.propName.text = text;
    const config = role.toRole;
    this.button.onClick = () => config && WindowKit.instance.OpenWindow(EWindowType.RECRUIT_ROLE_INFO, { config });
  }
}

export const mysticalListItem = prefab(MysticalListItem, f => (
  <Column width={110} height={186} gap={space.tight} align="center" add={<Button bind={f.button} />}>
    <Icon bind={f.item} scale={0.7} />
    <Text bind={f.propName} size="small" tone="soft" align="center" width={110} height={98} overflow="shrink" />
  </Column>
));
