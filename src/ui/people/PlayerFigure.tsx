import { PathConfig } from '#core/PathConfig';
import { Box, Component, prefab } from '#engine';
import { SuperSpineKit } from '#ui/kit/effect';
import { imageOfIcon } from './portrait';

/** The role of a player's portrait, standing: 250 high, with its feet at the node, looking left. */
export class PlayerFigure extends Component {
  spine!: SuperSpineKit;

  /** Nobody stands there without a player. */
  async show(player: { readonly useIcon: number } | null | undefined): Promise<void> {
    this.spine.node.active = Boolean(player);
    if (!player) return;
    const isShown = await this.spine.updateSpinePath(PathConfig.getSpineRole(imageOfIcon(player.useIcon)));
    if (isShown) this.spine.setAnimation(0, 'stand', true);
  }
}

export const playerFigure = prefab(PlayerFigure, f => (
  <Box width={0} height={0}>
    <SuperSpineKit bind={f.spine} floating={true} />
  </Box>
));
