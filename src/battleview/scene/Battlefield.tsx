import { SHEET } from '#art/grounds/Ground';
import type { BattleCreateInfo } from '#battle/setup/BattleCreateInfo';
import { PathConfig } from '#core/PathConfig';
import { PathUtils } from '#core/util/PathUtils';
import {
  Component,
  clamp,
  engine,
  Fill,
  Nested,
  type Node,
  prefab,
  Sprite,
  stopTweens,
  tween,
  type Vec2,
} from '#engine';
import { SuperSpineKit } from '#ui/kit/effect';
import { covering } from '#ui/kit/look/Cover';
import { TRAY_DROP, TRAY_HEIGHT } from '../controls/art';
import type { BattleRoleItem } from '../fighters/BattleRoleItem';
import { type BattleRolePanel, battleRolePanel } from '../fighters/BattleRolePanel';
import { Point } from '../Point';
import { boxOf, frame, HALO } from './framing';
import { speedNum } from './Waits';

/** From the upper edge of the controls to the fighters' middle: it keeps all feet in the lower half of the screen. */
const ABOVE_CONTROLS = 250;
/** The height that the names of skills need at the top of the screen. */
const BANNERS = 240;
/** Maximum size of a caster in a close-up: any larger than the others, and it would not stand among them. */
const MAX_CASTER_SCALE = 1.35;
/** Enlarges the background a little, so that a shaking screen shows no edge. */
const SPARE = 1.03;
const TREMOR = { y: 5, seconds: 0.05 };

/** The ground with its weather and the fighters on it: all that a zoom draws near. */
export class Battlefield extends Component {
  /** The middle of the fight on the screen. The camera does not move it. */
  centre!: Node;
  camera!: Node;
  /** The picture with what moves on it. What stands in front of the fighters grows with it. */
  ground!: Node;
  background!: Sprite;
  bgEffect!: SuperSpineKit;
  /** What moves on the ground. */
  behind!: SuperSpineKit;
  /** What stands in front of the fighters. */
  before!: SuperSpineKit;
  battleRolePanel!: BattleRolePanel;
  private _drop = 0;

  protected override onLoad(): void {
    this.node.on('sizeChange', this.fit, this);
  }

  /** The fight lies as high as the controls below it leave room. */
  makeRoom(hasCards: boolean, seconds: number): void {
    const drop = hasCards ? 0 : TRAY_DROP;
    stopTweens(this);
    if (seconds === 0) this.drop = drop;
    else tween<Battlefield>(this).to(seconds, { drop }).start();
  }

  get drop(): number {
    return this._drop;
  }

  set drop(drop: number) {
    this._drop = drop;
    this.fit();
  }

  async updateBattleBg({ backgroundPath, battleBgData, groundLight }: BattleCreateInfo): Promise<void> {
    const { bgEffect } = this;
    const { bgEffectPtah: path, bgEffectTag: tag } = battleBgData;
    this.background.path = PathUtils.realImagePath(backgroundPath);
    this.background.tint = groundLight;
    this.fit();
    for (const layer of ['behind', 'before'] as const)
      this[layer].updateSpinePath(PathConfig.Spine_Ground.setValues(layer, battleBgData.bgPath));
    bgEffect.node.active = path !== '';
    if (path && (await bgEffect.updateSpinePath(path)))
      bgEffect.setAnimation(0, tag || bgEffect.skeleton.names[0], true);
  }

  /**
   * Zooms in until caster and targets fill the room between banners and controls, at most to `nearest` times their
   * size. If they stand too far apart for that, the caster itself grows instead, as if it stepped closer.
   */
  closeUp(caster: BattleRoleItem, targets: readonly BattleRoleItem[], nearest: number, moveTime: number): void {
    const { isBoss, teamType } = caster.roleInfo;
    // Next to a boss nobody may be pushed out of the picture.
    const beside = isBoss ? this.battleRolePanel.getRoleItemList(teamType) : [];
    const boxes = [boxOf(caster, HALO), ...[...targets, ...beside].map(one => boxOf(one))];
    const { width, height } = this.node;
    const top = height / 2 - this.centre.y - BANNERS;
    const room = { left: -width / 2, right: width / 2, bottom: -ABOVE_CONTROLS, top };
    const { focus, scale } = frame(boxes, room, nearest);
    this.playZoomInAni(focus, { x: scale, y: scale }, moveTime);
    if (!isBoss) caster.scaleTo(Math.min(nearest / scale, MAX_CASTER_SCALE), moveTime);
  }

  /** `focus` is a point among the fighters. The camera goes no further than the ground reaches. */
  playZoomInAni(focus: Vec2, scale: Vec2, moveTime: number): void {
    const { width, height } = this.node;
    const { y: middle } = this.centre;
    const [x, y] = [this.ground.scaleX * scale.x, this.ground.scaleY * scale.y];
    const beyond = Math.max((x * SHEET.width - width) / 2, 0);
    const [, above] = SHEET.middle;
    const lowest = height / 2 - middle - y * above;
    const highest = y * (SHEET.height - above) - height / 2 - middle;
    const to = {
      x: clamp(-focus.x, -beyond, beyond),
      y: clamp(-focus.y, lowest, Math.max(highest, lowest)),
      scaleX: scale.x,
      scaleY: scale.y,
    };
    stopTweens(this.camera);
    tween(this.camera)
      .to(moveTime / speedNum(), to, 'sineInOut')
      .start();
  }

  /** Shakes the ground, since something heavy was struck or has fallen. */
  tremble(weight = 1): void {
    const { ground } = this;
    const [y, seconds] = [weight * TREMOR.y, TREMOR.seconds / speedNum()];
    stopTweens(ground);
    tween(ground).to(seconds, { y: -y }).to(seconds, { y }).to(seconds, { y: 0 }).start();
  }

  restore(): void {
    for (const node of [this.camera, this.ground]) stopTweens(node);
    Object.assign(this.camera, { x: 0, y: 0, scale: 1 });
    this.ground.y = 0;
    this.battleRolePanel.restore();
  }

  /** Places the background, as small as it can be while it covers the screen. Its middle lies between the fighters. */
  private fit(): void {
    const { width, height } = this.node;
    const { safeArea } = engine.platform.screen;
    const below = safeArea.y + TRAY_HEIGHT - this._drop + ABOVE_CONTROLS;
    const [, y] = SHEET.middle;
    this.centre.y = below - height / 2;
    this.bgEffect.node.y = -this.centre.y;
    const needed = SHEET.height * Math.max(below / (SHEET.height - y), (height - below) / y);
    const size = covering(SHEET, { width, height: needed });
    for (const node of [this.ground, this.before.node]) {
      node.scaleX = (SPARE * size.width) / SHEET.width;
      node.scaleY = (SPARE * size.height) / SHEET.height;
    }
  }
}

export const battlefield = prefab(Battlefield, f => (
  <Fill>
    <Point bindNode={f.centre}>
      <Point bindNode={f.camera}>
        <Point bindNode={f.ground}>
          <Sprite bind={f.background} y={SHEET.middle[1] - SHEET.height / 2} />
          <SuperSpineKit bind={f.behind} width={0} height={0} />
        </Point>
        <SuperSpineKit bind={f.bgEffect} width={0} height={0} />
        <Nested of={battleRolePanel} bind={f.battleRolePanel} />
        <SuperSpineKit bind={f.before} width={0} height={0} />
      </Point>
    </Point>
  </Fill>
));
