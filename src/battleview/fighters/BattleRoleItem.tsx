import { bossScale } from '#art/creatures/ids';
import { CHEST } from '#art/effects/layers';
import type { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import type { BattleBuffState } from '#battle/sim/BattleActionInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { Component, type Node, prefab, Sprite, type Tween, tween, type Vec2 } from '#engine';
import { art } from '../art';
import type { EffectLayerType } from '../display/BattleStepDisplayEnum';
import { Point } from '../Point';
import type { BattleWindow } from '../scene/BattleWindow';
import { speedNum } from '../scene/Waits';
import { AngerSkill } from './AngerSkill';
import { BattleRoleHpLayer } from './BattleRoleHpLayer';
import { BuffEffects } from './BuffEffects';
import { type Blow, DEADLY } from './blows';
import { BOSS } from './bosses';
import { collapse } from './collapse';
import { FighterBuffs, type StartAttr } from './FighterBuffs';
import { FighterLight } from './FighterLight';
import { ERoleSpineAniType, Figure } from './Figure';
import { Depth, ROWS } from './places';

/** The size of a figure: its head ends where the bars begin. */
const FIGURE_SCALE = 0.61;
const AIR = { width: 124, height: 164 };
const OPACITY = { alive: 255, willRise: 100, dead: 0 } as const;
const FADE = { delay: 0.2, seconds: 0.5 };
const DODGE = { x: 60, y: 30, seconds: 0.15 };
/** Seconds in which a blow throws somebody back, and the room that it needs to lean back without leaving the picture. */
const [RECOIL, LEANING] = [0.08, 85];
/** How the deadly blow throws somebody: back, up, and for how many seconds. */
const THROW = { x: 46, y: 48, seconds: 0.4 };
/** The share of its life below which a fighter looks hurt. */
const HURT = 0.5;
const HOME = { x: 0, y: 0 };
/** Most foes are broader than a column: the front stands nearer to the lane, the back in the shade. */
const COLUMNS = { front: { x: 14, light: 0xffffff }, back: { x: 0, light: 0xd4d8e4 } };
/** The opacity of the bars of fighters in the dark. */
const PALE = 110;

/** One fighter on the screen, with its feet at the node. It shows what its `roleInfo` says. */
export class BattleRoleItem extends Component {
  /** One for each kind, the lowest first. */
  effectLayerList: Node[] = [];
  /** Body, shadow and buffs: shifted by dodges and motions. */
  roleLayer!: Node;
  /** Mirrored for the enemy. */
  facing!: Node;
  figure!: Figure;
  shadow!: Node;
  /** Light behind the body. */
  air!: Node;
  hpLayer!: BattleRoleHpLayer;
  bottomBuffLayer!: Node;
  topBuffLayer!: Node;
  buffEffects!: BuffEffects;
  battlePos: Vec2 = HOME;
  /** From the middle of its side. */
  battlePosOffset: Vec2 = HOME;

  private _roleInfo!: BattleRoleInfo;
  private _buffs!: FighterBuffs;
  private _angerSkill!: AngerSkill;
  private _window!: BattleWindow;
  private _life: keyof typeof OPACITY = 'alive';
  private _light!: FighterLight;
  private readonly _tweens: { move?: Tween; shift?: Tween; size?: Tween; fade?: Tween } = {};

  /** Settles when the figure is there. */
  initView(roleInfo: BattleRoleInfo, window: BattleWindow): Promise<void> {
    this._roleInfo = roleInfo;
    this._window = window;
    this._buffs = new FighterBuffs(roleInfo);
    this._angerSkill = new AngerSkill(this, window);
    this._light = new FighterLight(this.figure, this.air);
    for (const node of [this.facing, ...this.effectLayerList]) node.scaleX = roleInfo.isSelf ? 1 : -1;
    if (roleInfo.isBoss) this.spreadOut();
    if (!roleInfo.isCreateRole) this.showFirstState();
    if (!roleInfo.isCreateRole && !roleInfo.isBoss) this.standApart();
    return this.figure.load(roleInfo.roleSpinePath);
  }

  get roleInfo(): BattleRoleInfo {
    return this._roleInfo;
  }

  get buffs(): FighterBuffs {
    return this._buffs;
  }

  get angerSkill(): AngerSkill {
    return this._angerSkill;
  }

  get light(): FighterLight {
    return this._light;
  }

  get grid(): number {
    return this._roleInfo.grid;
  }

  /** Has fallen for good. */
  get isGone(): boolean {
    return this._life === 'dead';
  }

  // Place

  setBattlePos(position: Vec2, teamCentre = position): void {
    this.battlePos = position;
    this.battlePosOffset = { x: position.x - teamCentre.x, y: position.y - teamCentre.y };
    this.node.position = position;
    this.lower();
  }

  moveTo(position: Vec2, seconds = 0): void {
    this._tweens.move = glide(this.node, position, seconds, this._tweens.move);
  }

  /** Steps up to the viewer, so that it is larger than the others, or back. */
  scaleTo(scale: number, seconds: number): void {
    this._tweens.size?.stop();
    this._tweens.size = tween(this.roleLayer)
      .to(seconds / speedNum(), { scale }, 'sineInOut')
      .start();
  }

  shiftBody(offset: Vec2, seconds = 0): void {
    // A blow may have thrown it up.
    this.facing.y = 0;
    this._tweens.shift = glide(this.roleLayer, offset, seconds, this._tweens.shift);
  }

  dodge(): void {
    const seconds = DODGE.seconds / speedNum();
    const aside = { x: this._roleInfo.isSelf ? -DODGE.x : DODGE.x, y: DODGE.y };
    this._tweens.shift?.stop();
    this._tweens.shift = tween(this.roleLayer).to(seconds, aside, 'quadOut').to(seconds, HOME, 'quadIn').start();
  }

  /** Stands still for a moment and is thrown back. A boss hardly moves; the ground does. */
  flinch({ hold, reach, isBlocked = false }: Blow): void {
    const { isBoss } = this._roleInfo;
    const recoil = isBoss ? BOSS.recoil : { x: Math.min(reach, this.room), seconds: RECOIL };
    const seconds = recoil.seconds / speedNum();
    this.figure.flinch(hold, !isBlocked);
    this._tweens.shift?.stop();
    this._tweens.shift = tween(this.roleLayer)
      .delay(hold / speedNum())
      .to(seconds, { x: -recoil.x * this.forwards, y: 0 }, 'quadOut')
      .to(1.5 * seconds, HOME)
      .start();
    if (isBoss) this._window.field.tremble();
  }

  /**
   * Draws the fighter above the dimming, in front of the other lifted ones or behind them. One that has no part in the
   * action keeps a `shade`.
   */
  lift(isInFront: boolean, shade = 0): void {
    this.node.priority = (isInFront ? Depth.liftedInFront : Depth.liftedBehind) + this.depth;
    this.hpLayer.node.opacity = shade > 0 ? PALE : OPACITY.alive;
    this._light.stepBack(shade);
  }

  lower(): void {
    this.node.priority = Depth.standing + this.depth;
    this.hpLayer.node.opacity = OPACITY.alive;
  }

  /** Puts everything back as it is between two actions, wherever a display has left it. */
  restore(): void {
    this.moveTo(this.battlePos);
    this.shiftBody(HOME);
    this._tweens.size?.stop();
    this.roleLayer.scale = 1;
    this.lower();
    this._light.stepBack(0);
    this.figure.stand();
    this.showHpLayer(true);
    this.showShadow(true);
    this.showRole(true);
  }

  // Look

  getEffectLayer(layerType: EffectLayerType): Node {
    return this.effectLayerList[layerType - 1];
  }

  showHpLayer(isShown: boolean): void {
    this.hpLayer.node.active = isShown;
  }

  showShadow(isShown: boolean): void {
    this.shadow.active = isShown;
  }

  /** A hidden figure plays on, since steps may wait for its motion. */
  showRole(isShown: boolean): void {
    this.figure.node.opacity = isShown ? OPACITY.alive : 0;
  }

  setModelScale(scale: number): void {
    const { isBoss, image } = this._roleInfo;
    this.figure.node.scale = FIGURE_SCALE * scale * (isBoss ? bossScale(image) : 1);
  }

  updatePlaySpeedScale(): void {
    this.figure.updatePlaySpeedScale();
    this.buffEffects.updatePlaySpeedScale();
  }

  /** Winners cheer, and whoever else is left droops. */
  playEnd(hasWon: boolean): void {
    this.showHpLayer(false);
    this._light.stepBack(0);
    this.showBuffEffects([]);
    this.figure.setRoleAni(hasWon ? ERoleSpineAniType.WIN : ERoleSpineAniType.XU_RUO, true);
  }

  // Numbers and buffs

  updateHp(): void {
    this.hpLayer.updateHp();
    this.updateStance();
  }

  updateAnger(): void {
    this.hpLayer.updateAnger();
    this._angerSkill.cueEnemy();
  }

  spendAnger(): void {
    this._roleInfo.useAnger();
    this.updateAnger();
  }

  addStarAttr(items: readonly StartAttr[]): void {
    for (const item of items) this._buffs.addStartAttr(item);
    this._roleInfo.addStartAttrs(items.map(({ attrInfo }) => [attrInfo.id, attrInfo.value]));
    this.updateHp();
    this.updateAllBuffIcon();
  }

  addBuffInfo(buff: BattleBuffState): void {
    this._buffs.add(buff);
    this.buffEffects.renew(buff.buffId);
    this.showBuffs([buff.buffId]);
  }

  removeBuffList(buffIds: readonly number[]): void {
    this._buffs.remove(buffIds);
    this.showBuffs(buffIds);
  }

  /** Takes the complete list. */
  updateBuffInfo(buffs: readonly BattleBuffState[]): void {
    const before = this._buffs.ids;
    this._buffs.replace(buffs);
    this.showBuffs([...before, ...this._buffs.ids]);
    if (this._buffs.willRise) this.checkRoleAliveState();
  }

  /** After a skip, shows how the fight has ended for this fighter. A fall then counts as nobody's kill. */
  showOutcome(hp: number): void {
    this._roleInfo.setHp(hp);
    this.updateHp();
    const life = hp > 0 ? 'alive' : 'dead';
    if (life !== this._life) this.showLife(life);
  }

  checkRoleAliveState(): void {
    const { isAlive, attackGrid } = this._roleInfo;
    const life = isAlive ? 'alive' : this._buffs.willRise ? 'willRise' : 'dead';
    if (life !== this._life) {
      if (life === 'dead') dal.battle.battleInfo?.addKillInfo(attackGrid, this.grid);
      this.showLife(life);
    }
    // Some buffs hold only while their carrier is hurt.
    this.updateAllBuffIcon();
  }

  /** The direction of its enemies: 1 is to the right, −1 to the left. */
  private get forwards(): number {
    return this._roleInfo.isSelf ? 1 : -1;
  }

  /** How far it can be thrown: nobody leaves the picture. */
  private get room(): number {
    return Math.max(Configure.winSize.width / 2 - Math.abs(this.battlePos.x) - LEANING, 0);
  }

  private get depth(): number {
    return (this._roleInfo.isBoss ? BOSS.depth : 0) - this.battlePos.y;
  }

  private standApart(): void {
    const { x, light } = this._roleInfo.index < ROWS ? COLUMNS.front : COLUMNS.back;
    for (const node of [this.facing, this.shadow, this.hpLayer.node, ...this.effectLayerList])
      node.x = x * this.forwards;
    this._light.standIn(light);
  }

  private spreadOut(): void {
    const { forwards, shadow } = this;
    for (const node of [this.facing, shadow, this.hpLayer.node]) node.x = BOSS.x * forwards;
    for (const layer of this.effectLayerList) layer.position = { x: BOSS.front.x * forwards, y: BOSS.front.y - CHEST };
    shadow.scale = BOSS.scale;
    this.figure.isHeavy = true;
  }

  private showFirstState(): void {
    this.hpLayer.initView(this._roleInfo);
    this.updateStance();
    if (this._roleInfo.isAlive) return;
    // Fallen in an earlier fight: nobody's kill.
    this._life = 'dead';
    this.node.opacity = OPACITY.dead;
    this.figure.fall();
  }

  private showLife(life: keyof typeof OPACITY): void {
    const wasAlive = this._life === 'alive';
    this._life = life;
    this._tweens.fade?.stop();
    this.hpLayer.showBar(life !== 'willRise');
    if (life === 'alive') {
      this.node.opacity = OPACITY.alive;
      this.shiftBody(HOME);
      this.figure.rise();
      return;
    }
    this.figure.fall();
    this._angerSkill.settle();
    if (life === 'dead' && wasAlive) {
      if (this._roleInfo.isBoss) collapse(this, this._window);
      else this.flyBack();
    }
    this._tweens.fade = tween(this.node)
      .delay(FADE.delay / speedNum())
      .to(FADE.seconds / speedNum(), { opacity: OPACITY[life] }, 'sineInOut')
      .start();
  }

  /** The blow throws it up and back, and it comes down where it lies. */
  private flyBack(): void {
    const { roleLayer, facing } = this;
    const [from, to] = [roleLayer.x, -Math.min(THROW.x, this.room) * this.forwards];
    this._tweens.shift?.stop();
    this._tweens.shift = tween(roleLayer)
      .delay(DEADLY.hold / speedNum())
      .run(THROW.seconds / speedNum(), share => {
        roleLayer.x = from + (to - from) * share;
        facing.y = 4 * THROW.y * share * (1 - share);
      })
      .start();
  }

  private showBuffs(changedIds: readonly number[]): void {
    // A shield's buff says what it held at the last update, not what hits have left of it since.
    if (dal.battle.hasShieldBuff(changedIds)) {
      this._roleInfo.syncBuffShieldNum(this._buffs.shield);
      this.hpLayer.updateHp();
    }
    this.showBuffEffects(this._buffs.ids);
    this.updateAllBuffIcon();
  }

  private showBuffEffects(buffIds: readonly number[]): void {
    const { lifebarOffsetY, isBoss } = this._roleInfo;
    const { bottomBuffLayer: bottom, topBuffLayer: top } = this;
    this.buffEffects.follow(buffIds, { bottom, top, lifebarOffsetY, scale: isBoss ? BOSS.scale : 1 });
  }

  private updateAllBuffIcon(): void {
    this.updateStance();
    this.hpLayer.updateBuffLayout(this._buffs.icons);
    this._window.controls.battleCardPanel.getRoleCardItem(this.grid)?.updateAllBuff(this._buffs.lock);
    this._angerSkill.cueEnemy();
  }

  private updateStance(): void {
    const { hp, maxHp } = this._roleInfo;
    const usual = hp < maxHp * BattleConfig.XuRuoHP ? ERoleSpineAniType.XU_RUO : ERoleSpineAniType.STAND;
    this.figure.setStance(this._buffs.stance ?? usual);
    this.figure.skeleton.isWorn = hp < maxHp * HURT;
  }
}

function glide(node: Node, to: Vec2, seconds: number, running: Tween | undefined): Tween | undefined {
  running?.stop();
  if (seconds > 0)
    return tween(node)
      .to(seconds / speedNum(), to, 'sineOut')
      .start();
  node.position = to;
  return undefined;
}

export const battleRoleItem = prefab(BattleRoleItem, f => (
  <Point add={<BuffEffects bind={f.buffEffects} />}>
    <Point bindNode={f.effectLayerList.each} />
    <Point bindNode={f.effectLayerList.each} />
    <Point bindNode={f.roleLayer}>
      <Sprite bindNode={f.shadow} picture={art.shadow()}>
        <Sprite bindNode={f.air} picture={art.air()} y={CHEST} width={AIR.width} height={AIR.height} />
      </Sprite>
      <Point bindNode={f.facing}>
        <Point bindNode={f.bottomBuffLayer} />
        <Figure bind={f.figure} width={0} height={0} scale={FIGURE_SCALE} />
        <Point bindNode={f.topBuffLayer} />
      </Point>
    </Point>
    <Point bindNode={f.effectLayerList.each} />
    <BattleRoleHpLayer bind={f.hpLayer} width={0} height={0} />
    <Point bindNode={f.effectLayerList.each} />
  </Point>
));
