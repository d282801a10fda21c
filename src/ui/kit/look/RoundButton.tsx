import { piece, pressed } from '#art/pieces';
import { textOn, textSize } from '#art/theme';
import { Button, Label, type Layout, Nested, type Props, prefab, Row, Sprite } from '#engine';
import { MeskButton } from '../button/MeskButton';
import type { ButtonProps } from './buttons';
import { TouchWall } from './TouchWall';

export interface RoundButtonProps extends ButtonProps {
  /** Path of the picture on it. A feature's own picture goes in as a child instead. */
  icon?: string;
}

/** The name plate that hangs over the foot of a button, and takes taps for it. */
export const HangingName = ({ add, ...props }: Props<Layout>) => (
  <Row
    add={[<Sprite path={piece.mark.level} />, <TouchWall />, add]}
    height={28}
    padding={[0, 11, 2, 11]}
    bottom={-12}
    centerX={0}
    {...props}
  />
);

/** A round button with a picture, and its name below. */
export const RoundButton = ({ icon, text, grayscaleCanClick, ...props }: RoundButtonProps) => {
  const layout = prefab(MeskButton, f => (
    <Sprite
      path={piece.button.round}
      width={76}
      add={[
        <Button pressedPath={pressed(piece.button.round)} />,
        <MeskButton
          normalLabelColor={textOn.dark}
          disabledLabelColor={0xc4c4c4}
          grayscaleCanClick={grayscaleCanClick}
        />,
      ]}
    >
      {icon !== undefined && <Sprite path={icon} width={50} height={50} y={1} />}
      {text !== undefined && (
        <HangingName>
          <Label bind={f.buttonText} text={text} fontSize={textSize.small} bold={true} />
        </HangingName>
      )}
    </Sprite>
  ));
  return <Nested of={layout} {...props} />;
};
