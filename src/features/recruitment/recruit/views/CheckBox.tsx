import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { type NodeProps, type Ref, Row, Sprite, Toggle } from '#engine';
import { Text } from '#ui/kit/look';

/** A titled check mark on a dark ground. */
export const CheckBox = ({ text, bind, ...props }: NodeProps & { text: string; bind: Ref<Toggle> }) => (
  <Row gap={space.tight} height={44} add={<Toggle bind={bind} />} {...props}>
    <Sprite path={piece.control.check} width={34} height={34} />
    <Sprite name="mark" path={piece.control.check_on} width={34} height={34} left={0} active={false} />
    <Text text={text} size="small" tone="white" wrap={false} />
  </Row>
);
