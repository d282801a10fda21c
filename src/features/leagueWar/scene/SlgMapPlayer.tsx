/*
 * Draws a small player head on a coloured box, with a pointer above it if the player is oneself.
 */
import { Box, Component, Nested, type Node, prefab, Shapes, Sprite } from '#engine';
import type { LeagueStageSimplePlayer } from '#protocol/leagueHegemonyStage';
import { isSelf } from '#ui/people/isSelf';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { mapArt } from '../art/mapArt';

/** A player's head on the map, on a ground of the league's colour. */
export class SlgMapPlayer extends Component {
  playerHead!: PlayerHead;
  ground!: Shapes;
  selfNode!: Node;

  setPlayerHeadData({ playerId, iconId, frameId }: LeagueStageSimplePlayer, color: number): void {
    // It is set both ways, so the pointer also goes when the node is given another player.
    this.selfNode.active = isSelf(playerId);
    this.ground.shapes = [{ kind: 'box', radius: 10, fill: color }];
    this.playerHead.updateView({ playerId, useIcon: iconId, useFrame: frameId, opts: { showLevel: false } });
  }
}

/**
 * The sizeless `Box` only scales the head: one 96 wide comes to about 52 and fits the ground of
 * 56. The pointer stands outside it and keeps its own scale.
 */
export const slgMapPlayer = prefab(SlgMapPlayer, f => (
  <Shapes bind={f.ground} width={56} height={56}>
    <Box scale={0.54} width={0} height={0}>
      <Nested of={playerHead} bind={f.playerHead} />
    </Box>
    <Sprite bindNode={f.selfNode} picture={mapArt.pointer()} y={46} scale={0.8} active={false} />
  </Shapes>
));
