import { piece, selected } from '#art/pieces';
import { color } from '#art/theme';
import { Box, Fill, type Label, type Props, prefab, Sprite } from '#engine';
import { Text } from '../look';
import { TabComp } from './list/TabComp';

const Name = (props: Props<Label>) => (
  <Text size="small" align="center" overflow="shrink" wrap={false} left={8} right={8} top={4} bottom={6} {...props} />
);

/** For a second bar of tabs, below the window's own. */
export const pillTab = (width: number) =>
  prefab(TabComp, () => (
    <Box name="Pill" width={width} height={46}>
      <Fill name="NormalNode" add={<Sprite path={piece.tab.pill} />}>
        <Name name="NormalLabel" color={color.inkSoft} />
      </Fill>
      <Fill name="SelectedNode" active={false} add={<Sprite path={selected(piece.tab.pill)} />}>
        <Name name="SelectedLabel" color={color.goldLight} bold={true} />
      </Fill>
    </Box>
  ));
