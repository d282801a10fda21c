import { Box, Button, type Node, type NodeProps, type Ref, Row, Sprite } from '#engine';
import { stageArt } from '../../art';

const SIZE = { width: 200, height: 72 } as const;

/** The button that a widget is. The box around it stays active, so that a hidden widget still hears its events. */
export const WidgetPlate = ({ name, content, add, children }: NodeProps & { content: Ref<Node> }) => (
  <Box {...SIZE}>
    <Row
      name={name}
      bindNode={content}
      {...SIZE}
      padding={[0, 8, 0, 8]}
      gap={6}
      add={[<Sprite picture={stageArt.silk()} />, <Button pressedScale={0.96} />, add]}
    >
      {children}
    </Row>
  </Box>
);
