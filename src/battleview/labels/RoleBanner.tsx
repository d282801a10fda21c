/*
 * Shows a role's banner over the screen: a band, the painting and the name come in together, drift
 * and fade. play fills the parts from the role's record and starts the tweens; stop ends them and
 * hides the node, both before a new run and at the end of one. Both sides use one set of places,
 * turned round by the mirror node.
 */
import { getCampLabelColor } from '#art/roleColors';
import { color } from '#art/theme';
import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { Component, type Label, Nested, type Node, prefab, Sprite, stopTweens, tween } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views/RolePaintingSpine';
import { Title } from '#ui/kit/look';
import { art } from '../art';
import { Point } from '../Point';
import { Veil } from './Veil';

/** Places in the enemy's banner. The own side's is mirrored. */
const PAINTING = { from: { x: 500, y: -700 }, to: { x: 110, y: -215 }, scale: 2.3 };
const NAME = [
  { x: 500, y: -235 },
  { x: -50, y: -150 },
  { x: -85, y: -144 },
  { x: -400, y: -90 },
];

/** A great role fills the screen before its main skill. It takes the same time at every speed. */
export class RoleBanner extends Component {
  /**
   * Each of the four parallel tracks in animate adds up to this, and a change there has to keep to
   * it: band 0.1 + 1.2, painting 0.1 + 0.2 + 1, name 0.1 + 1 + 0.2, fade 1.1 + 0.2.
   */
  static readonly seconds = 1.3;

  mirror!: Node;
  roleBg!: Sprite;
  rolePaintingSpine!: RolePaintingSpine;
  nameNode!: Node;
  nameLabel!: Label;

  play(name: string, { roleId, camp, isSelf }: BattleRoleInfo): void {
    const facing = isSelf ? -1 : 1;
    this.stop();
    this.node.active = true;
    this.mirror.scaleX = facing;
    // Turned a second time inside the mirror: -1 times -1 is 1, so the letters read the right way
    // for the own side.
    this.nameNode.scaleX = facing;
    this.roleBg.picture = art.campRush(camp);
    this.nameLabel.text = name;
    this.nameLabel.color = getCampLabelColor(camp);
    this.rolePaintingSpine.updateSpine(roleId, 'stand');
    this.animate();
  }

  stop(): void {
    stopTweens(this);
    this.node.active = false;
  }

  private animate(): void {
    const { nameNode: name } = this;
    const [band, painting] = [this.roleBg.node, this.rolePaintingSpine.node];
    // A finished run leaves the node at opacity 0 and the parts at their end places, so all are
    // put back first.
    this.node.opacity = 255;
    Object.assign(band, { x: 40, scaleY: 0 });
    Object.assign(painting, PAINTING.from);
    Object.assign(name, NAME[0]);
    tween(this)
      .parallel(
        tween(band).to(0.1, { scaleY: 1 }).to(1.2, { x: -40 }),
        tween(painting).delay(0.1).to(0.2, PAINTING.to, 'cubicOut').by(1, { x: -20 }),
        tween(name).to(0.1, NAME[1]).to(1, NAME[2]).to(0.2, NAME[3]),
        tween(this.node).delay(1.1).to(0.2, { opacity: 0 }),
      )
      .call(() => this.stop())
      .start();
  }
}

export const roleBanner = prefab(RoleBanner, f => (
  <Point active={false}>
    <Veil />
    <Point bindNode={f.mirror}>
      <Point angle={-10} y={40}>
        <Sprite bind={f.roleBg} width={1200} height={440} />
      </Point>
      <Nested of={rolePaintingSpine} bind={f.rolePaintingSpine} scale={PAINTING.scale} />
      <Point bindNode={f.nameNode}>
        <Sprite picture={art.ink()} width={520} height={96} />
        <Title bind={f.nameLabel} fontSize={64} outlineColor={color.paper} outlineWidth={4} wrap={false} />
      </Point>
    </Point>
  </Point>
));
