import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, Nested, type Node, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import type { ActInfo } from '#protocol/actInfoV2';
import type { Places } from './places';

const DEFAULT_HOST = 1;
const BUST_RATIO = 3 / 4;
/** From this height on it is drawn finer. */
const LARGE = 300;

/** The role that fronts an activity. */
export const hostOf = ({ showRole }: Pick<ActInfo, 'showRole'>): tpl.RoleTpl | undefined =>
  dal.tploader.roleTpl.getRoleTpl(showRole || DEFAULT_HOST) ?? undefined;

/** A host's bust. At its home it fills the node; some roles are moved from there. */
export class HostPortrait extends Component {
  places!: Places;
  path!: string;
  stand!: Node;
  bust!: Sprite;

  show(host: tpl.RoleTpl | undefined): void {
    this.stand.active = host !== undefined;
    if (!host) return;
    const [x, y, scale = 1] = this.places.byRole[host.id()] ?? this.places.home;
    Object.assign(this.stand, { x, y, scaleX: scale, scaleY: Math.abs(scale) });
    this.bust.path = this.path.setValues(host.image());
  }
}

type HostProps = NodeProps & { places: Places; height: number; bind: Ref<HostPortrait> };

export const Host = ({ places, height, ...props }: HostProps) => {
  const size = { width: height * BUST_RATIO, height };
  const [x, y] = places.home;
  const layout = prefab(
    HostPortrait,
    f => (
      <Box {...size}>
        <Box bindNode={f.stand} width={0} height={0} x={x} y={y}>
          <Sprite bind={f.bust} {...size} x={-x} y={-y} />
        </Box>
      </Box>
    ),
    { places, path: height < LARGE ? PathConfig.Img_roleBust : PathConfig.Img_roleBustNear },
  );
  return <Nested of={layout} name="Portrait" {...props} />;
};
