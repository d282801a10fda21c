import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Mask, type Node, prefab, Sprite } from '#engine';
import { art } from '../art';
import { pointPath, SYDT_getNomralRes } from '../map/SYDTUpLiftUtil';
import { isRoot, type ResonancePoint } from '../rules/resonance';

const SIZE = 128;
const HEAD = 70;

/** The picture of a resonance point, on the map and in its panel. */
export class Bead extends Component {
  icon!: Sprite;
  root!: Node;
  roleIcon!: Sprite;

  show(row: ResonancePoint): void {
    const isLit = dal.secretPlace.homeGodResonanceInfo.getPointActive(row.pointId()) === 'ACTIVE';
    const role = row.roleId() > 0 ? dal.tploader.roleTpl.getRoleTpl(row.roleId()) : null;
    this.root.active = isRoot(row);
    this.icon.node.active = !isRoot(row);
    this.icon.path = pointPath(SYDT_getNomralRes(row.pointType(), row.campType(), isLit));
    this.roleIcon.node.active = role !== null;
    if (role) this.roleIcon.path = PathConfig.Img_Head.setValues(role.image());
    this.node.grayscale = role !== null && !isLit;
  }
}

export const bead = prefab(Bead, f => (
  <Box width={SIZE} height={SIZE}>
    <Sprite bind={f.icon} width={SIZE} height={SIZE} />
    <Sprite bindNode={f.root} picture={art.root()} />
    <Box width={HEAD} height={HEAD} add={<Mask shape="ellipse" />}>
      <Sprite bind={f.roleIcon} width={HEAD} height={HEAD} />
    </Box>
  </Box>
));
