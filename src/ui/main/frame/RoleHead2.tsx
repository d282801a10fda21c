import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { Column, Component, type Label, prefab, Sprite } from '#engine';
import { Text } from '#ui/kit/look';

/** A role's head with its name below. */
export class RoleHead2 extends Component {
  headIcon!: Sprite;
  roleName!: Label;

  init(role: tpl.RoleTpl): void {
    this.roleName.text = LocaleDesc(role.name());
    this.headIcon.path = PathConfig.Img_Head.setValues(role.image());
  }
}

export const roleHead2 = prefab(RoleHead2, f => (
  <Column align="center" gap={4}>
    <Sprite bind={f.headIcon} width={80} height={80} />
    <Text bind={f.roleName} size="small" />
  </Column>
));
