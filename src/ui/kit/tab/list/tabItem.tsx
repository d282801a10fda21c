import { piece, selected } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Box, Fill, Label, prefab, Sprite } from '#engine';
import { TabComp } from './TabComp';

/** The usual tab: a tongue that stands out when it is selected. */
export const tabItem = prefab(TabComp, () => (
  <Box name="TabItem" width={132} height={56}>
    <Fill name="NormalNode" add={<I18nSprite path={piece.tab.top} />}>
      <Label
        name="NormalLabel"
        fontSize={textSize.body}
        color={color.inkSoft}
        align="center"
        overflow="shrink"
        wrap={false}
        left={12}
        right={12}
        top={12}
        bottom={4}
      />
    </Fill>
    <Fill name="SelectedNode" active={false} add={<I18nSprite path={selected(piece.tab.top)} />}>
      <Label
        name="SelectedLabel"
        fontSize={textSize.body}
        color={color.cinnabarDeep}
        bold={true}
        align="center"
        overflow="shrink"
        wrap={false}
        left={12}
        right={12}
        top={12}
        bottom={4}
      />
    </Fill>
    <Sprite name="LockNode" path={piece.mark.lock} width={26} height={26} left={4} top={10} active={false} />
    <Sprite name="RedPointComponent" path={piece.mark.red_dot} right={2} top={0} active={false} />
  </Box>
));
