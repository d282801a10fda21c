import { piece } from '#art/pieces';
import { Button, type Ref, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';

/** The pictures of a switch: on, off. */
export const spriteList = [piece.control.toggle_on, piece.control.toggle] as const;

/** A line with a switch; `name` is that of its button. */
export const SwitchRow = ({ name, text, bind }: { name: string; text: string; bind: Ref<Sprite> }) => (
  <Row>
    <Text text={text} grow={1} />
    <Sprite name={name} bind={bind} path={spriteList[1]} add={<Button pressedScale={0.95} />} />
  </Row>
);
