import { Column, type Label, type Layout, type NodeProps, type Props, Sprite, whole } from '#engine';
import { outlined, Title } from '#ui/kit/look';
import { art } from '../art';

/** Words on a scene, one line below the other. */
export const Band = (props: Omit<Props<Layout>, 'direction'>) => (
  <Column align="center" padding={[6, 0, 8, 0]} add={<Sprite picture={art.band()} />} {...props} />
);

export const SceneTitle = (props: Props<Label>) => <Title tone="light" {...outlined} {...props} />;

export const Vignette = (props: NodeProps) => <Sprite picture={art.vignette()} {...whole} {...props} />;
