import { TERRACE_DROP } from '#art/scenes/battleground';
import type { BattleCreateInfo } from '#battle/setup/BattleCreateInfo';
import { PathUtils } from '#core/util/PathUtils';
import { Component, Fill, Nested, type Node, prefab, Sprite, stopTweens, tween, type Vec2 } from '#engine';
import { SuperSpineKit } from '#ui/kit/effect';
import { type BattleRolePanel, battleRolePanel } from '../fighters/BattleRolePanel';
import { Point } from '../Point';
import { speedNum } from './Waits';

/** The share of the screen's height by which the fight lies below its middle. */
const FIELD_DROP = 0.075;
/** How much lower it lies while no cards take the foot of the screen. */
const DROP_WITHOUT_CARDS = 96;
/** The terrace's middle lies a little below the fight's, which keeps the horizon in sight. */
const TERRACE_Y = -45;
/** So that a shaking screen shows no edge. */
const SPARE = 1.03;

/** The ground with its weather and the fighters on it: all that a zoom draws near. */
export class Battlefield extends Component {
  /** Stays where the fight belongs. */
  centre!: Node;
  camera!: Node;
  background!: Sprite;
  bgEffect!: SuperSpineKit;
  battleRolePanel!: BattleRolePanel;
  private _drop = 0;

  protected override onLoad(): void {
    this.node.on('sizeChange', this.fit, this);
  }

  /** Keeps the fight in the middle of what the cards leave free. */
  makeRoom(hasCards: boolean, seconds: number): void {
    const drop = hasCards ? 0 : DROP_WITHOUT_CARDS;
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

  async updateBattleBg({ backgroundPath, battleBgData }: BattleCreateInfo): Promise<void> {
    const { bgEffect } = this;
    const { bgEffectPtah: path, bgEffectTag: tag } = battleBgData;
    this.background.path = PathUtils.realImagePath(backgroundPath);
    this.fit();
    bgEffect.node.active = path !== '';
    if (path && (await bgEffect.updateSpinePath(path)))
      bgEffect.setAnimation(0, tag || bgEffect.skeleton.names[0], true);
  }

  /** `focus` is a point among the fighters. */
  playZoomInAni(focus: Vec2, scale: Vec2, moveTime: number): void {
    stopTweens(this.camera);
    tween(this.camera)
      .to(moveTime / speedNum(), { x: -focus.x, y: -focus.y, scaleX: scale.x, scaleY: scale.y }, 'sineInOut')
      .start();
  }

  restore(): void {
    stopTweens(this.camera);
    Object.assign(this.camera, { x: 0, y: 0, scale: 1 });
    this.battleRolePanel.restore();
  }

  /** The picture is as small as it can be with its terrace under the fight. */
  private fit(): void {
    const { width, height } = this.node;
    const { picture, node: ground } = this.background;
    this.centre.y = -FIELD_DROP * height - this._drop;
    this.bgEffect.node.y = -this.centre.y;
    if (!picture) return;
    const terrace = this.centre.y + TERRACE_Y;
    const below = (height / 2 + terrace) / (picture.height / 2 - TERRACE_DROP);
    const above = (height / 2 - terrace) / (picture.height / 2 + TERRACE_DROP);
    ground.scale = SPARE * Math.max(width / picture.width, below, above);
    ground.y = TERRACE_Y + TERRACE_DROP * ground.scale;
  }
}

export const battlefield = prefab(Battlefield, f => (
  <Fill>
    <Point bindNode={f.centre}>
      <Point bindNode={f.camera}>
        <Sprite bind={f.background} />
        <SuperSpineKit bind={f.bgEffect} width={0} height={0} />
        <Nested of={battleRolePanel} bind={f.battleRolePanel} />
      </Point>
    </Point>
  </Fill>
));
