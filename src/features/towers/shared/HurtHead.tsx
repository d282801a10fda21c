import { Box, Component, Nested, prefab } from '#engine';
import { type RoleHpItem, RoleHpItemInfo, type RoleHpState, roleHpItem } from '#roles/views';

const SCALE = 0.76;

/** A role with its health and anger, small enough for six in a row. */
export class HurtHead extends Component {
  head!: RoleHpItem;

  show(state: RoleHpState): void {
    this.head.InitItem(0, [new RoleHpItemInfo(0, state, { scale: SCALE })]);
  }
}

export const hurtHead = prefab(HurtHead, f => (
  <Box width={80} height={108}>
    <Nested of={roleHpItem} bind={f.head} scale={SCALE} />
  </Box>
));
