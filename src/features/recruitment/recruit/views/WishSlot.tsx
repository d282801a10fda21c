import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, type Node, prefab, Sprite } from '#engine';
import { EGeniusType } from '#enums';
import { roleIcon } from '#roles/views';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { slotsForGrade } from '../rules/wishes';

const SCALE = 0.8;
const SIDE = 90;

/** One of the three wishes: locked, empty, or with its role. */
export class WishSlot extends Component {
  button!: Button;
  ImgAdd!: Node;
  LockBox!: Node;
  grade!: Sprite;
  role!: ItemIcon;

  updateView(slot: number, roleId: number): void {
    const isOpen = dal.recruit.wishes.cardsUntilSlot(slot) === 0;
    const grade = slotsForGrade(EGeniusType.JIA).includes(slot) ? EGeniusType.JIA : EGeniusType.CHAO_JIA;
    this.ImgAdd.active = isOpen && roleId === 0;
    this.LockBox.active = !isOpen;
    this.grade.path = PathConfig.Img_geniusIcon.setValues(grade);
    this.role.node.active = roleId !== 0;
    if (roleId !== 0) this.role.updateView(roleIcon(roleId, { scale: SCALE }));
  }
}

export const wishSlot = prefab(WishSlot, f => (
  <Box width={SIDE} height={SIDE}>
    <Button name="BtnRole" bind={f.button} width={SIDE} height={SIDE}>
      <Sprite path={piece.mark.slot} width={SIDE} height={SIDE} />
      <Sprite name="ImgAdd" bindNode={f.ImgAdd} path={piece.button.plus} width={40} height={40} y={10} />
      <Sprite name="LockBox" bindNode={f.LockBox} path={piece.mark.lock_gold} width={36} y={10} />
      <Sprite bind={f.grade} height={22} y={-27} />
      <Icon name="Role" bind={f.role} scale={SCALE} active={false} />
    </Button>
  </Box>
));
