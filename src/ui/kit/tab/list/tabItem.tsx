import type { Dress } from '#art/dress/Dress';
import { piece, selected } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Box, Fill, Label, type Props, prefab, Sprite } from '#engine';
import { RedDot } from '../../look/RedDot';
import { TabComp } from './TabComp';

const Name = (props: Props<Label>) => (
  <Label
    fontSize={textSize.body}
    align="center"
    overflow="shrink"
    wrap={false}
    left={12}
    right={12}
    top={12}
    bottom={4}
    {...props}
  />
);

/** Makes a tab of some width: a tongue of paper, which stands out when it is selected. Five of 113 fill a window. */
export const tabOfWidth = (width: number) =>
  prefab(TabComp, () => (
    <Box name="TabItem" width={width} height={56}>
      <Fill name="NormalNode" add={<I18nSprite path={piece.tab.top} />}>
        <Name name="NormalLabel" color={color.inkSoft} />
      </Fill>
      <Fill name="SelectedNode" active={false} add={<I18nSprite path={selected(piece.tab.top)} />}>
        <Name name="SelectedLabel" color={color.cinnabarDeep} bold={true} />
      </Fill>
      <Sprite name="LockNode" path={piece.mark.lock} width={26} height={26} left={4} top={10} active={false} />
      <RedDot right={2} top={0} active={false} />
    </Box>
  ));

/** The text colours for the record of a tab on a dark ground. */
export const tabOnDark = { isChangeText: true, normalTextColor: color.paper, selectTextColor: color.cinnabarDeep };

/** Gives the records of tabs on a dark ground the pictures of a dress, to match the list rows of their place. */
export const dressedTabs = <Tab extends object>(dress: Dress, tabs: readonly Tab[]) =>
  tabs.map(tab => ({ ...tabOnDark, normalBgSF: dress.tab('dark'), selectBgSF: dress.tab('selected'), ...tab }));

/** The usual tab. */
export const tabItem = tabOfWidth(132);
