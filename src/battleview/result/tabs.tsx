import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { Box, type NodeProps, prefab, Row, Shapes, Sprite, whole } from '#engine';
import { Text } from '#ui/kit/look';
import { TabComp } from '#ui/kit/tab/list/TabComp';

export const WAVE_TAB_WIDTH = 140;
const HEIGHT = 52;

type FaceProps = Pick<NodeProps, 'add'> & { state: 'Normal' | 'Selected'; tint: number; hasBadge: boolean };

const Face = ({ state, tint, hasBadge, add }: FaceProps) => (
  <Row name={`${state}Node`} {...whole} gap={4} justify="center" add={add}>
    {hasBadge && <I18nSprite name={`${state}Icon`} width={36} height={36} />}
    <Text name={`${state}Label`} color={tint} bold={true} wrap={false} />
  </Row>
);

const Dim = () => <Shapes shapes={[{ kind: 'box', radius: HEIGHT / 2, fill: color.white, fillOpacity: 0.12 }]} />;

/** A tab for dark backgrounds, where the chosen one is bright. On paper it is the other way round. */
const pill = (width: number, hasBadge: boolean) =>
  prefab(TabComp, () => (
    <Box name="Pill" width={width} height={HEIGHT}>
      <Face state="Normal" add={<Dim />} tint={color.paper} hasBadge={hasBadge} />
      <Face state="Selected" add={<Sprite path={piece.tab.pill} />} tint={color.cinnabarDeep} hasBadge={hasBadge} />
    </Box>
  ));

/** A team, and whether it has won. */
export const waveTab = pill(WAVE_TAB_WIDTH, true);
export const sideTab = pill(104, false);
