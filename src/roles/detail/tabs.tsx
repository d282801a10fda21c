import { glyphPicture } from '#art/glyphPicture';
import type { GlyphName } from '#art/glyphs';
import { BundleDefine } from '#core/assets/BundleDefine';
import { Box, Fill, prefab, Sprite } from '#engine';
import { RedDot, Title } from '#ui/kit/look';
import { TabComp, type TabCompOptions } from '#ui/kit/tab';
import { art } from './art';
import { roleInfoMainPanel } from './main/RoleInfoMainPanel';
import { roleInfoStoryPanel } from './RoleInfoStoryPanel';

export enum RoleInfoTabType {
  MAIN = '1',
  STORY = '2',
  BOOK = '3',
  UP_QUALITY = '4',
  HARDEN = '5',
}

const tab = (key: RoleInfoTabType, name: string, glyph: GlyphName, more: Partial<TabCompOptions>): TabCompOptions => ({
  key,
  text: `#roleInfo.tab.${name}`,
  normalIconSF: glyphPicture(glyph),
  selectIconSF: glyphPicture(glyph),
  ...more,
});

/** The last two lead to other windows, and are never selected. */
export const roleInfoTabs = (): TabCompOptions[] => [
  tab(RoleInfoTabType.MAIN, 'main', 'meditation', { contentPrefab: roleInfoMainPanel }),
  tab(RoleInfoTabType.STORY, 'story', 'scroll', { contentPrefab: roleInfoStoryPanel }),
  tab(RoleInfoTabType.BOOK, 'book', 'openBook', { contentPrePath: `${BundleDefine.Role}/RoleBooksAttributeInfoPanel` }),
  tab(RoleInfoTabType.UP_QUALITY, 'rise', 'upgrade', { onlyClick: true }),
  tab(RoleInfoTabType.HARDEN, 'harden', 'hammer', { onlyClick: true }),
];

export const roleInfoTab = prefab(TabComp, () => (
  <Box name="RoleTab" width={148} height={76}>
    <Fill name="NormalNode">
      <Sprite name="NormalIcon" x={-36} width={42} height={42} opacity={170} />
      <Title name="NormalLabel" x={22} size="heading" tone="white" opacity={190} />
    </Fill>
    <Fill name="SelectedNode" active={false} add={<Sprite picture={art.chosenTab()} />}>
      <Sprite name="SelectedIcon" x={-36} width={46} height={46} />
      <Title name="SelectedLabel" x={22} size="heading" tone="light" />
    </Fill>
    <RedDot right={4} top={4} active={false} />
  </Box>
));
