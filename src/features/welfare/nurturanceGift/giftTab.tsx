import { piece } from '#art/pieces';
import { Box, Fill, prefab, Sprite } from '#engine';
import { RedDot, Text } from '#ui/kit/look';
import { TabComp } from '#ui/kit/tab';

/** Two lines of two characters, so that they can be large. */
const Name = (props: Parameters<typeof Text>[0]) => (
  <Text bold={true} lineHeight={25} align="center" width={52} centerX={0} bottom={7} {...props} />
);

/** Seven of them fill the window's width. */
export const giftTab = prefab(TabComp, () => (
  <Box name="TabItem" width={80} height={112}>
    <Fill name="NormalNode" add={<Sprite path={piece.row.dark} />}>
      <Sprite name="NormalIcon" width={44} height={44} centerX={0} top={9} />
      <Name name="NormalLabel" tone="white" />
    </Fill>
    <Fill name="SelectedNode" active={false} add={<Sprite path={piece.row.selected} />}>
      <Sprite name="SelectedIcon" width={50} height={50} centerX={0} top={5} />
      <Name name="SelectedLabel" tone="cinnabar" />
    </Fill>
    <RedDot right={0} top={0} active={false} />
  </Box>
));
