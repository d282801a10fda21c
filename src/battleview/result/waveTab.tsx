import { piece, selected } from '#art/pieces';
import { color } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Box, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { TabComp } from '#ui/kit/tab/list/TabComp';

export const WAVE_TAB_WIDTH = 140;

const Face = ({ state, path, tint }: { state: 'Normal' | 'Selected'; path: string; tint: number }) => (
  <Row
    name={`${state}Node`}
    left={0}
    right={0}
    top={0}
    bottom={0}
    gap={4}
    justify="center"
    add={<Sprite path={path} />}
  >
    <I18nSprite name={`${state}Icon`} width={36} height={36} />
    <Text name={`${state}Label`} color={tint} bold={true} wrap={false} />
  </Row>
);

/** A team, and whether it has won. */
export const waveTab = prefab(TabComp, () => (
  <Box name="WaveTab" width={WAVE_TAB_WIDTH} height={52}>
    <Face state="Normal" path={piece.tab.pill} tint={color.inkSoft} />
    <Face state="Selected" path={selected(piece.tab.pill)} tint={color.cinnabarDeep} />
  </Box>
));
