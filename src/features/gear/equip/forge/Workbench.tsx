import { color, space } from '#art/theme';
import { Box, type Children, type Fields, Fill, Nested, type NodeProps, Sprite } from '#engine';
import { SpineKit } from '#ui/kit/effect';
import { FootCard, FootHills, Title } from '#ui/kit/look';
import { ForgeEffect } from '../art/effects';
import { ANVIL, art } from '../art/pictures';
import type { EquipTabPanel } from './EquipTabPanel';
import { pieceStepper } from './PieceStepper';

/** The paper at the foot of the window; the tabs stand on it. */
export const CARD_HEIGHT = 530;
export const TABS_HEIGHT = 56;
/** From the middle of the scene: the anvil's face, the middle of the piece on it, and the floor in front of it. */
export const FACE_Y = -84;
export const PIECE_Y = 36;
export const FLOOR_Y = -186;

const SCENE = { centerX: 0, bottom: CARD_HEIGHT + TABS_HEIGHT - 8, width: 640, height: 460 } as const;

/** What the window puts behind all panels: the anvil, and paper for its tabs. */
export const Hearth = () => (
  <Fill>
    <Box {...SCENE}>
      <Sprite picture={art.anvil()} y={FACE_Y + ANVIL.face - ANVIL.height / 2} />
      <SpineKit path={ForgeEffect.EMBERS} animation="animation" isLoop={true} />
    </Box>
    <FootCard left={0} right={0} bottom={0} height={CARD_HEIGHT + TABS_HEIGHT + space.tight} />
  </Fill>
);

interface WorkbenchProps extends NodeProps {
  f: Fields<EquipTabPanel>;
  /** What stands at the anvil. */
  scene: Children;
  /** What folds out over everything. */
  cover?: Children;
}

/** The layout of a tab; the children stand on the paper. */
export const Workbench = ({ f, scene, cover, children }: WorkbenchProps) => (
  <Fill>
    <FootCard left={0} right={0} bottom={0} height={CARD_HEIGHT} gap={space.small} padding={[28, 34, 22, 34]}>
      <FootHills />
      {children}
    </FootCard>
    <Box {...SCENE}>
      {scene}
      <Nested of={pieceStepper} bind={f.stepper} y={PIECE_Y} />
    </Box>
    <Title
      name="PieceName"
      bind={f.nameLabel}
      centerX={0}
      top={6}
      outlineColor={color.nightDeep}
      outlineWidth={4}
      wrap={false}
    />
    {cover}
  </Fill>
);
