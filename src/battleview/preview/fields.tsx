import { space, textSize } from '#art/theme';
import { type EditBox, type NodeProps, type Props, Row } from '#engine';
import { type ButtonProps, InputField, SmallButton, Text } from '#ui/kit/look';

const FIELD_HEIGHT = 44;

/** The workbench has much to show: its parts are smaller than a player's. */
export const Field = (props: Props<EditBox>) => (
  <InputField width={120} height={FIELD_HEIGHT} fontSize={textSize.small} {...props} />
);

export const FieldButton = (props: ButtonProps) => <SmallButton width={104} height={FIELD_HEIGHT} {...props} />;

/** A row of settings: the name on the left, the controls on the right. */
export const Line = ({ text, children, ...props }: NodeProps & { text: string }) => (
  <Row gap={space.tight} {...props}>
    <Text text={text} size="tiny" grow={1} />
    {children}
  </Row>
);

/** When the editing ends, the box shows the number that its text counts as. */
export function limitBox(box: EditBox, limit: (text: string) => number, then: (value: number) => void): void {
  box.onEnd = () => {
    const value = limit(box.text);
    box.text = String(value);
    then(value);
  };
}
