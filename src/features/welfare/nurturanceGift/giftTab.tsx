import { piece } from '#art/pieces';
import { Box, Fill, prefab, Sprite } from '#engine';
import { RedDot, Text } from '#ui/kit/look';
import { TabComp } from '#ui/kit/tab';

const Name = (props: Parameters<typeof Text>[0]) => (
  <Text size="tiny" wrap={false} centerX={0} bottom={10} {...props} />
);

/** Seven of them fill the window's width. */
export const giftTab = prefab(TabComp, () => (
  <Box name="TabItem" width={80} height={96}>
    <Fill name="NormalNode" add={<Sprite path={piece.row.dark} />}>
      <Sprite name="NormalIcon" width={48} height={48} centerX={0} top={12} />
      <Name name="NormalLabel" tone="white" />
    </Fill>
    <Fill name="SelectedNode" active={false} add={<Sprite path={piece.row.selected} />}>
      <Sprite name="SelectedIcon" width={56} height={56} centerX={0} top={6} />
      <Name name="SelectedLabel" tone="cinnabar" bold={true} />
    </Fill>
    <RedDot right={0} top={0} active={false} />
  </Box>
));
