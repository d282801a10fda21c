import { gaugesOf } from '#battle/rules/wounds';
import { dal } from '#core/dal';
import { Box, Component, Nested, prefab } from '#engine';
import type { ReturnRuinsRoleState } from '#protocol/returnRuins';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { SignButton } from '#ui/kit/look';
import { type HurtHead, hurtHead } from '../../shared/HurtHead';

/** A place of the line-up: its role with the wounds of the run, or a button that fills it. */
export class ReturnRuinsRoleInfoItem extends Component {
  head!: HurtHead;
  addBtn!: MeskButton;

  setData({ id, tId, hp, anger }: ReturnRuinsRoleState, onAdd: () => void): void {
    const role = tId > 0 ? dal.role.getRoleInfo(id) : undefined;
    this.addBtn.node.active = !role;
    this.addBtn.button.onClick = onAdd;
    this.head.node.active = role !== undefined;
    if (role) this.head.show({ roleID: tId, level: role.level, quality: role.quality, ...gaugesOf(hp, anger) });
  }
}

export const rolePlace = prefab(ReturnRuinsRoleInfoItem, f => (
  <Box width={84} height={108}>
    <Nested of={hurtHead} bind={f.head} />
    <SignButton sign="plus" name="BtnAdd" bind={f.addBtn} />
  </Box>
));
