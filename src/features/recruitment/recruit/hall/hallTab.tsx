import { piece, selected } from '#art/pieces';
import { color } from '#art/theme';
import { Box, Fill, prefab, Sprite } from '#engine';
import { RedDot, Title } from '#ui/kit/look';
import { TabComp } from '#ui/kit/tab';

/** The usual tab is made for paper; this one can be read on the dark foot of a scene. */
export const hallTab = prefab(TabComp, () => (
  <Box name="TabItem" width={192} height={60}>
    <Fill name="NormalNode" top={6} add={<Sprite path={piece.button.dark} />}>
      <Title name="NormalLabel" size="heading" tone="light" y={2} />
    </Fill>
    <Fill name="SelectedNode" active={false} add={<Sprite path={selected(piece.tab.top)} />}>
      <Title name="SelectedLabel" size="heading" color={color.cinnabarDeep} y={-2} />
    </Fill>
    <RedDot right={2} top={0} active={false} />
  </Box>
));
