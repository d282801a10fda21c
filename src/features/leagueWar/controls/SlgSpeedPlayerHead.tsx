import { glyphPicture } from '#art/glyphPicture';
import { Box, Component, Nested, type Node, type NodeProps, prefab, type Ref, Sprite } from '#engine';
import { isSelf } from '#ui/people/isSelf';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { mapArt } from '../art/mapArt';

const FULL_SIZE = 96;

/** A fighter's head, with an arrow over the player's own. Without a fighter it stands for a building. */
export class SlgSpeedPlayerHead extends Component {
  head!: PlayerHead;
  emptyHead!: Node;
  arrow!: Node;

  setPlayerHeadData(player: { readonly playerId: number; readonly useIcon: number } | null | undefined): void {
    this.emptyHead.active = !player;
    this.arrow.active = isSelf(player?.playerId);
    if (player)
      this.head.updateView({ playerId: player.playerId, useIcon: player.useIcon, opts: { showLevel: false } });
    else this.head.hide();
  }
}

export function FighterHead({ size, ...props }: NodeProps & { size: number; bind: Ref<SlgSpeedPlayerHead> }) {
  const layout = prefab(SlgSpeedPlayerHead, f => (
    <Box width={size} height={size}>
      <Box scale={size / FULL_SIZE} width={0} height={0}>
        <Nested of={playerHead} bind={f.head} />
        <Sprite name="Building" bindNode={f.emptyHead} picture={glyphPicture('gate', 'wood')} width={64} height={64} />
        <Sprite name="Arrow" bindNode={f.arrow} picture={mapArt.pointer()} y={50} scale={0.7} />
      </Box>
    </Box>
  ));
  return <Nested of={layout} {...props} />;
}
