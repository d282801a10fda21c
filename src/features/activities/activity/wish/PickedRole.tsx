import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { Column, Component, type Label, prefab, Row } from '#engine';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Text, Title } from '#ui/kit/look';

const SCALE = 0.92;

/** The head of a window in which a role is picked. */
export class PickedRole extends Component {
  icon!: ItemIcon;
  nameText!: Label;

  show(roleId: number): void {
    this.icon.updateView(roleIcon(roleId, { scale: SCALE, canTouch: true, roleOptions: { campShowAll: true } }));
    this.nameText.text = LocaleDesc(dal.tploader.roleTpl.getRoleTpl(roleId)?.name());
  }
}

export const pickedRole = (hint: string) =>
  prefab(PickedRole, f => (
    <Row gap={space.medium} padding={[0, 8, 0, 8]}>
      <Icon bind={f.icon} scale={SCALE} />
      <Column grow={1} gap={space.tight}>
        <Title name="Picked" bind={f.nameText} wrap={false} />
        <Text text={hint} size="small" tone="soft" />
      </Column>
    </Row>
  ));
