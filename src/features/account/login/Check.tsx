import { piece } from '#art/pieces';
import { type Props, Sprite, Toggle } from '#engine';

/** A box with a check mark. */
export const Check = (props: Props<Toggle>) => (
  <Toggle add={<Sprite path={piece.control.check} />} {...props}>
    <Sprite name="mark" path={piece.control.check_on} active={false} />
  </Toggle>
);
