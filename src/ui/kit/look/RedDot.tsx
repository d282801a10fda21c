import { piece } from '#art/pieces';
import { Box, Nested, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { RedPointComponent } from '../RedPointComponent';

const SIZE = 26;

export interface RedDotProps extends NodeProps {
  /** Keys of red points: any of them lights the dot. Keys that code builds go to `updateTypeList`. */
  keys?: readonly string[];
  bind?: Ref<RedPointComponent>;
}

/** A dot at the upper right corner of its parent that comes and goes by itself. */
export const RedDot = ({ keys = [], ...props }: RedDotProps) => {
  const layout = prefab(RedPointComponent, f => (
    <Box width={SIZE} height={SIZE} add={<RedPointComponent typeList={keys} isDefaultShow={false} />}>
      <Sprite name="RedPointIcon" bindNode={f.redPointIcon} path={piece.mark.red_dot} active={false} />
    </Box>
  ));
  return <Nested of={layout} name="RedPointComponent" right={-6} top={-6} {...props} />;
};
