import { piece, pressed } from '#art/pieces';
import { space, textOn, textSize } from '#art/theme';
import { Button, Label, Nested, type NodeProps, prefab, type Ref, Row, Sprite } from '#engine';
import { MeskButton } from '../button/MeskButton';
import { smallPicture } from './smallPicture';

export interface ButtonProps extends Omit<NodeProps, 'grayscale'> {
  text?: string;
  /** Takes taps while it is grey, so that its handler can say why. */
  grayscaleCanClick?: boolean;
  bind?: Ref<MeskButton>;
}

type Kind = 'primary' | 'secondary' | 'danger';

/** Caption colours of grey buttons. They stand out from the grey, too. */
const greyText = { primary: 0x505050, secondary: 0x505050, danger: 0xc4c4c4 } as const;

const plate =
  (kind: Kind, isSmall = false) =>
  ({ text, grayscaleCanClick, ...props }: ButtonProps) => {
    const path = piece.button[kind];
    const face = () =>
      isSmall ? { picture: smallPicture(path), width: 128, height: 52 } : { path, width: 200, height: 70 };
    const layout = prefab(MeskButton, f => (
      <Sprite
        {...face()}
        add={[
          <Button pressedPath={isSmall ? '' : pressed(path)} />,
          <MeskButton
            normalLabelColor={textOn[kind]}
            disabledLabelColor={greyText[kind]}
            grayscaleCanClick={grayscaleCanClick}
          />,
        ]}
      >
        <Label
          bind={f.buttonText}
          text={text}
          face="title"
          bold={true}
          fontSize={isSmall ? textSize.small : textSize.heading}
          wrap={false}
          overflow="shrink"
          align="center"
          left={12}
          right={12}
          top={isSmall ? 5 : 8}
          bottom={isSmall ? 8 : 12}
        />
      </Sprite>
    ));
    return <Nested of={layout} {...props} />;
  };

/** What the player came for: at most one in a view. */
export const PrimaryButton = plate('primary');
export const SecondaryButton = plate('secondary');
/** What cannot be undone. */
export const DangerButton = plate('danger');

interface AnswersProps extends Pick<ButtonProps, 'name' | 'text' | 'bind'> {
  cancel?: string;
}

/** The foot of a popup that asks: `BtnCancel`, which closes it, and the button that agrees. */
export const Answers = ({ name = 'BtnOK', text = '#base_ok', cancel = '#base_cancel', bind }: AnswersProps) => (
  <Row gap={space.large} justify="center">
    <SecondaryButton name="BtnCancel" text={cancel} />
    <PrimaryButton name={name} bind={bind} text={text} />
  </Row>
);

export const SmallPrimaryButton = plate('primary', true);
export const SmallButton = plate('secondary', true);
