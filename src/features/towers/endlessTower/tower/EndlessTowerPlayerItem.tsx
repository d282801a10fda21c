import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Column, Component, Nested, prefab, Sprite, tween } from '#engine';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { type PowerBadge, powerBadge } from '#ui/people/PowerBadge';
import { art } from '../art';

const STEP_IN = { seconds: 0.4, from: 40 };

/** The player at the foot of the tower, with the power that counts in it. */
export class EndlessTowerPlayerItem extends Component {
  figure!: PlayerFigure;
  power!: PowerBadge;

  playShowAni(): void {
    const { node, spine } = this.figure;
    const { x } = node;
    spine.mirrored = true;
    this.figure.show(dal.session.playerInfo);
    Object.assign(node, { x: x - STEP_IN.from, opacity: 0 });
    tween(node).to(STEP_IN.seconds, { x, opacity: 255 }, 'quadOut').start();
  }

  updatePower(): void {
    this.power.show(dal.endlessTower.endlessTowerInfo.myPower);
  }
}

export const playerItem = prefab(EndlessTowerPlayerItem, f => (
  <Column width={150} align="center" gap={space.tight}>
    <Box width={120} height={140}>
      <Sprite picture={art.step()} y={-80} />
      <Nested of={playerFigure} bind={f.figure} y={-70} scale={0.56} />
    </Box>
    <Nested of={powerBadge} name="TowerPower" bind={f.power} />
  </Column>
));
