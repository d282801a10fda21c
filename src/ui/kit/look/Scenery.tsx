import { Backdrop, type Props, Sprite } from '#engine';
import { Cover } from './Cover';

/** An opaque picture over the whole screen. What lies below it is not drawn. */
export const Scenery = (props: Omit<Props<Sprite>, 'add'>) => (
  <Sprite centerX={0} centerY={0} add={[<Cover />, <Backdrop />]} {...props} />
);
