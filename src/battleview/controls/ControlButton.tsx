import { type Picture, Sprite } from '#engine';
import { type ButtonProps, RoundButton } from '#ui/kit/look';

export const BUTTON_SIZE = 76;

/** Size and place of a button's sign: above the name that lies on the button's foot. */
export const SIGN = { width: 44, height: 44, y: 6 };

/** A round button with one of the fight's own signs. */
export const ControlButton = ({ sign, children, ...props }: ButtonProps & { sign: Picture }) => (
  <RoundButton {...props}>
    <Sprite picture={sign} {...SIGN} />
    {children}
  </RoundButton>
);
