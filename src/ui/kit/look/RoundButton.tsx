import { piece, pressed } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { Button, Label, Nested, prefab, Sprite } from '#engine';
import { MeskButton } from '../button/MeskButton';
import type { ButtonProps } from './buttons';

export interface RoundButtonProps extends ButtonProps {
  /** Path of the picture on it. */
  icon: string;
}

/** A round button with a picture, and its name below. */
export const RoundButton = ({ icon, text, grayscaleCanClick, ...props }: RoundButtonProps) => {
  const layout = prefab(MeskButton, f => (
    <Sprite
      path={piece.button.round}
      width={76}
      add={[
        <Button pressedPath={pressed(piece.button.round)} />,
        <MeskButton
          normalLabelColor={color.white}
          disabledLabelColor={0xc4c4c4}
          grayscaleCanClick={grayscaleCanClick}
        />,
      ]}
    >
      <Sprite path={icon} width={50} height={50} y={1} />
      {text !== undefined && (
        <Label
          bind={f.buttonText}
          text={text}
          fontSize={textSize.small}
          bold={true}
          outlineColor={color.night}
          outlineWidth={4}
          bottom={-10}
          centerX={0}
        />
      )}
    </Sprite>
  ));
  return <Nested of={layout} {...props} />;
};
