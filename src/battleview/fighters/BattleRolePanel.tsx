import { BattleRoleInfo } from '#battle/flow/BattleRoleInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { EBattleTeamType } from '#battle/sim/BattleInterface';
import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { type Node, prefab, Shapes, stopTweens, tween, type Vec2 } from '#engine';
import type { FightLiveInfo } from '#protocol/fight';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { EffectLayerType, type EffectPosType } from '../display/BattleStepDisplayEnum';
import { Point } from '../Point';
import { previewScaleOf } from '../preview/storage';
import type { BattleWindow } from '../scene/BattleWindow';
import { type Done, speedNum } from '../scene/Waits';
import { type BattleRoleItem, battleRoleItem } from './BattleRoleItem';
import { ERoleSpineAniType } from './Figure';
import { anchorOf, battlePosOf, Depth, startPosOf, teamCentreOf } from './places';

/** Large enough for every screen, however the field is zoomed. Any paler, and all grounds would turn to the same mud. */
const DIMMING = { size: 4000, fill: 0x0c1c40, opacity: 168, seconds: 0.15 };
const SUMMONING = 0.2;
/** The share of light that fighters lose: those without a part in an action, and a lifted boss's companions. */
const SHADES = { aside: 0.14, dark: 0.84 };
/** Seconds by which each fighter of a side enters after the one before. */
const ENTRY_STEP = 0.05;

/** The fighters, the figures that they summon, and the layers of effects round them. All share one space. */
export class BattleRolePanel extends UIBasePanel {
  attackOpacity!: Node;
  bottomEffectLayers: Node[] = [];
  topEffectLayers: Node[] = [];

  private _window!: BattleWindow;
  private _isDimmed = false;
  private readonly _items = new Map<number, BattleRoleItem>();
  private readonly _summoned = new Map<number, BattleRoleItem>();

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.general.evtBattleSpeedAutoChanged, this.onSpeedOrAuto);
    this.listen(dal.battle.evtBattleRoleItemChange, this.applyPreviewScale);
  }

  init(window: BattleWindow): void {
    this._window = window;
  }

  /** Makes the fighters, beyond the edges of the screen. Settles when their figures are there. */
  async initView(roles: Iterable<BattleRoleInfo>): Promise<void> {
    const { width } = Configure.winSize;
    const loads = Array.from(roles, role => {
      const item = this.addItem(this._items, role.grid);
      const loaded = item.initView(role, this._window);
      item.setBattlePos(battlePosOf(role.index, role.isSelf, width), teamCentreOf(role.isSelf, width));
      item.moveTo(startPosOf(item.battlePos, role.isSelf, width));
      this.applyPreviewScale(role.grid);
      return loaded;
    });
    await Promise.all(loads);
  }

  playMoveAni(done: Done): void {
    const { waits } = this._window;
    const { RoleEnterDelay: delay, RoleEnterSpeed: seconds, SelfRoleGridList: places } = BattleConfig;
    for (const item of this._items.values())
      waits.scaled(delay + ENTRY_STEP * item.roleInfo.index, () => {
        item.figure.setRoleAni(ERoleSpineAniType.MOVE, true);
        item.moveTo(item.battlePos, seconds);
        waits.scaled(seconds, () => item.figure.stand());
      });
    waits.scaled(delay + ENTRY_STEP * places.length + seconds, done);
  }

  getRoleItem(grid: number): BattleRoleItem | undefined {
    return this._items.get(grid);
  }

  getRoleItemList(team = EBattleTeamType.NONE): BattleRoleItem[] {
    return [...this._items.values()].filter(item => team === EBattleTeamType.NONE || item.roleInfo.teamType === team);
  }

  createOtherRole(createNo: number, roleId: number, casterGrid: number, onReady: Done): BattleRoleItem {
    const role = new BattleRoleInfo(undefined, dal.battle.isSelfDefend);
    role.setCreateRoleId(roleId, casterGrid);
    this.removeCreateRole(createNo);
    const item = this.addItem(this._summoned, createNo);
    item.initView(role, this._window).then(this._window.waits.guard(onReady));
    item.node.opacity = 0;
    tween(item.node)
      .to(SUMMONING / speedNum(), { opacity: 255 })
      .start();
    return item;
  }

  getCreateRoleItem(createNo: number): BattleRoleItem | undefined {
    return this._summoned.get(createNo);
  }

  getAllCreateRoleItemList(): BattleRoleItem[] {
    return [...this._summoned.values()];
  }

  removeCreateRole(createNo: number): void {
    const node = this._summoned.get(createNo)?.node;
    if (!node) return;
    this._summoned.delete(createNo);
    tween(node)
      .to(SUMMONING / speedNum(), { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }

  /** An anchor of the scene; mirrored, that of the other side. */
  getEffectPos(
    posType: EffectPosType,
    layerType = EffectLayerType.TOP,
    isMirrored = false,
  ): { layer: Node; offsetPos: Vec2 } {
    const { x, y } = anchorOf(posType, Configure.winSize);
    return { layer: this.effectLayers[layerType - 1], offsetPos: { x: isMirrored ? -x : x, y } };
  }

  /** Darkens all fighters a little, except those who take part in an action. */
  highlight(grids: readonly number[]): void {
    for (const [grid, item] of this._items) item.light.stepBack(grids.includes(grid) ? 0 : SHADES.aside);
  }

  /** A boss that is lifted would hide its companions: they come along, in the dark. */
  liftCompanions({ roleInfo }: BattleRoleItem, isInFront: boolean, others: readonly BattleRoleItem[]): void {
    for (const item of this.getRoleItemList(roleInfo.teamType))
      if (!others.includes(item)) item.lift(isInFront, SHADES.dark);
  }

  /** Darkens all who are not lifted, or gives them the light back. */
  transition(isOn: boolean, done: Done): void {
    const { attackOpacity: dark } = this;
    this._isDimmed = isOn;
    stopTweens(dark);
    // Active only while it is needed: it covers the whole screen, and would be drawn even where nothing of it is seen.
    dark.active = true;
    tween(dark)
      .to(DIMMING.seconds / speedNum(), { opacity: isOn ? DIMMING.opacity : 0 })
      .call(() => Object.assign(dark, { active: isOn }))
      .start();
    this._window.waits.scaled(DIMMING.seconds, done);
  }

  isTransition(): boolean {
    return this._isDimmed;
  }

  setBottomEffectToAttackLayer(isLifted: boolean): void {
    for (const layer of this.bottomEffectLayers)
      layer.priority = isLifted ? Depth.liftedBottomEffects : Depth.bottomEffects;
  }

  checkRoleAliveState(): void {
    for (const item of this._items.values()) item.checkRoleAliveState();
  }

  /** Shows how a skipped fight has ended for each fighter. Some records do not say it. */
  showOutcome(liveList: readonly FightLiveInfo[]): void {
    if (liveList.length === 0) return;
    const left = new Map(liveList.map(({ posindex, currhp }) => [posindex, currhp]));
    for (const [grid, item] of this._items) item.showOutcome(left.get(grid) ?? 0);
  }

  playWinAni(hasRedWon: boolean): void {
    for (const item of this._items.values())
      item.playEnd((item.roleInfo.teamType === EBattleTeamType.RED) === hasRedWon);
  }

  /** Undoes whatever an unfinished display has left behind. */
  restore(): void {
    this._isDimmed = false;
    stopTweens(this.attackOpacity);
    Object.assign(this.attackOpacity, { active: false, opacity: 0 });
    this.setBottomEffectToAttackLayer(false);
    for (const layer of this.effectLayers) layer.removeAllChildren();
    for (const createNo of this._summoned.keys()) this.removeCreateRole(createNo);
    for (const item of this._items.values()) item.restore();
  }

  clear(): void {
    for (const item of this._items.values()) item.node.destroy();
    this._items.clear();
  }

  private get effectLayers(): Node[] {
    return [...this.bottomEffectLayers, ...this.topEffectLayers];
  }

  private addItem(items: Map<number, BattleRoleItem>, key: number): BattleRoleItem {
    const item = battleRoleItem.make();
    items.set(key, item);
    this.node.addChild(item.node);
    return item;
  }

  private onSpeedOrAuto(): void {
    for (const item of this._items.values()) {
      item.updatePlaySpeedScale();
      item.angerSkill.cueEnemy();
    }
  }

  private applyPreviewScale(grid: number): void {
    this._items.get(grid)?.setModelScale(previewScaleOf(grid));
  }
}

export const battleRolePanel = prefab(BattleRolePanel, f => (
  <Point>
    <Point bindNode={f.bottomEffectLayers.each} priority={Depth.bottomEffects} />
    <Point bindNode={f.bottomEffectLayers.each} priority={Depth.bottomEffects} />
    <Shapes
      bindNode={f.attackOpacity}
      shapes={[{ kind: 'box', fill: DIMMING.fill }]}
      width={DIMMING.size}
      height={DIMMING.size}
      active={false}
      opacity={0}
      priority={Depth.dimming}
    />
    <Point bindNode={f.topEffectLayers.each} priority={Depth.topEffects} />
    <Point bindNode={f.topEffectLayers.each} priority={Depth.topEffects} />
  </Point>
));
