import { PathConfig } from '#core/PathConfig';
import { Box, Component, Fill, Mask, Nested, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { DESIGN_SIZE } from '#engine/platform/Platform';
import { SafeArea } from '#ui/kit/adapt';
import { Scenery, Sky } from '#ui/kit/look';
import { FitsParent } from '#ui/kit/look/FitsParent';
import { landscapeOf } from '../landscapes';
import type { RoleInfo } from '../records';
import { type RolePaintingSpine, rolePaintingSpine } from '../views';
import { art } from './art';
import { FEET_Y, Stage } from './parts';

const FADE_IN = 0.25;
/**
 * The portrait as a phone shows it: it goes on beyond both sides of the screen. `top` is its upper edge above the
 * screen's middle.
 */
const PORTRAIT = { width: 690, height: 1019, top: 630 };
/** It fills the screen, and so needs more pixels than a bust has elsewhere. */
const SHARPNESS = 1.25;

/** So that no shoulder ends within a tablet's screen. */
class Widened extends FitsParent {
  protected fitTo({ width }: Node): void {
    this.node.scale = Math.max(1, width / DESIGN_SIZE.width);
  }
}

/** All that lies behind the panels: the figure in its landscape, or over both the portrait. */
export class RoleScene extends Component {
  landscape!: Sprite;
  halo!: Sprite;
  dais!: Sprite;
  figure!: RolePaintingSpine;
  campDi!: Node;
  campBg!: Sprite;
  bust!: Sprite;
  private _roleId = 0;

  updateView({ id, camp, tpl }: RoleInfo): void {
    if (id === this._roleId) return;
    this._roleId = id;
    this.landscape.path = landscapeOf(camp);
    this.halo.picture = art.halo(camp);
    this.dais.picture = art.dais(camp);
    this.campBg.path = PathConfig.Img_campBg.setValues(camp);
    this.bust.picture = art.portrait(tpl?.image() ?? id).scaled(SHARPNESS);
    this.figure.updateSpine(id);
    for (const { node } of [this.figure, this.bust]) {
      stopTweens(node);
      node.opacity = 0;
      tween(node).to(FADE_IN, { opacity: 255 }).start();
    }
  }

  showPortrait(isShown: boolean): void {
    this.campDi.active = isShown;
  }
}

export const roleScene = prefab(RoleScene, f => (
  <Fill>
    <Scenery bind={f.landscape} path={landscapeOf()} />
    <Sky />
    <Sprite picture={art.dusk()} left={0} right={0} top={0} height={300} />
    <Fill add={<SafeArea />}>
      <Stage>
        <Sprite bind={f.halo} y={40} width={560} height={560} />
        <Sprite bind={f.dais} y={FEET_Y - 52} width={380} height={209} />
        <Nested of={rolePaintingSpine} bind={f.figure} y={FEET_Y} scale={1.6} />
      </Stage>
    </Fill>
    <Fill bindNode={f.campDi} add={<Mask />} active={false}>
      <Scenery bind={f.campBg} path={PathConfig.Img_campBg.setValues(0)} />
      <Box width={0} height={0} centerX={0} centerY={PORTRAIT.top} add={<Widened />}>
        <Sprite bind={f.bust} width={PORTRAIT.width} height={PORTRAIT.height} anchorY={1} />
      </Box>
      <Sprite name="linePanel" picture={art.mount()} left={6} right={6} top={6} bottom={6} />
    </Fill>
  </Fill>
));
