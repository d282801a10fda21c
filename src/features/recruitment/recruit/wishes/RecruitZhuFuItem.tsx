import { ItemIconSelectType } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Button, Column, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { Text } from '#ui/kit/look';
import { gradeOfRole } from '../rules/draws';

const SCALE = 0.88;

export interface RoleChoice {
  readonly roleId: number;
  readonly isChosen?: boolean;
  readonly isGrey?: boolean;
  readonly onTap?: () => void;
}

/** A role to choose, for a wish or a blessing. */
export class RecruitZhuFuItem extends Component {
  button!: Button;
  icon!: ItemIcon;
  grade!: Sprite;
  nameLabel!: Label;

  updateView({ roleId, isChosen, isGrey = false, onTap }: RoleChoice): void {
    const selectType = isChosen ? ItemIconSelectType.MAIN : ItemIconSelectType.NONE;
    const record = roleIcon(roleId, { scale: SCALE, roleOptions: { selectType } });
    this.node.name = `Role${roleId}`;
    this.node.grayscale = isGrey;
    this.icon.updateView(record);
    this.grade.path = PathConfig.Img_geniusIcon.setValues(gradeOfRole(dal.tploader, roleId));
    this.nameLabel.text = record.name;
    this.button.onClick = onTap;
  }
}

const roleCell = prefab(RecruitZhuFuItem, f => (
  <Column width={112} align="center" add={<Button bind={f.button} />}>
    <Icon bind={f.icon} scale={SCALE} />
    <Sprite bind={f.grade} height={24} right={2} top={76} />
    <Text bind={f.nameLabel} size="small" wrap={false} />
  </Column>
));

export function showRoleChoices(grid: Node, choices: readonly RoleChoice[]): void {
  UpdateLayoutItemList(grid, roleCell, choices, (node, choice) =>
    node.getComponent(RecruitZhuFuItem)!.updateView(choice),
  );
}
