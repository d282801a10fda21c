import { piece, selected } from '#art/pieces';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Box, Fill, prefab, Sprite } from '#engine';
import { TabComp } from '../list/TabComp';

/** A tab that is nothing but a small seal. */
export const sealTab = prefab(TabComp, () => (
  <Box name="SealTab" width={48} height={48}>
    <Fill name="NormalNode" add={<Sprite path={piece.tab.pill} />}>
      <I18nSprite name="NormalIcon" width={36} height={36} />
    </Fill>
    <Fill name="SelectedNode" active={false} add={<Sprite path={selected(piece.tab.pill)} />}>
      <I18nSprite name="SelectedIcon" width={40} height={40} />
    </Fill>
  </Box>
));
