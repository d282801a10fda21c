import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { Column, Fill, type Label, type NodeProps, type Ref, Row, Sprite } from '#engine';
import { Shade, Text, Title } from '#ui/kit/look';
import { AutoClose } from '#ui/kit/widgets';

/** A result over the darkened screen, in a column. A tap anywhere closes it. */
export const Celebration = ({ children }: NodeProps) => (
  <Fill>
    <Shade shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: 0.97 }]} add={<AutoClose />} />
    <Column centerX={0} centerY={0} gap={space.small} align="center">
      {children}
      <Text text="#fightresult_game_1" size="small" tone="white" opacity={150} />
    </Column>
  </Fill>
);

export const Ribbon = ({ text, bindText }: { text?: string; bindText?: Ref<Label> }) => (
  <Row width={460} height={84} justify="center" padding={[0, 0, 8, 0]} add={<Sprite path={piece.title.ribbon} />}>
    <Title bind={bindText} text={text} fontSize={40} tone="light" outlineColor={color.cinnabarDeep} outlineWidth={4} />
  </Row>
);
