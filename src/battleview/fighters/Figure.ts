import { Component, engine, Skeleton, stopTweens, type Tween, tween } from '#engine';
import { ESpineBundleNameType } from '#ui/kit/effect';
import { speedNum } from '../scene/Waits';

/** The motions that the scene itself asks for; displays name more. */
export enum ERoleSpineAniType {
  NONE = '',
  STAND = 'stand',
  XU_RUO = 'xuruo',
  MOVE = 'run',
  BACK = 'back',
  HIT = 'hit',
  DIE = 'die',
  WIN = 'win',
}

/** Called once: at the motion's end, or with false if another motion took its place or it could not be played. */
type OnMotionEnd = (isPlayedOut: boolean) => void;

const MIX = 0.08;
/** Motions that begin at once, without a transition from the one before. */
const WITHOUT_TRANSITION: readonly string[] = [ERoleSpineAniType.HIT, ERoleSpineAniType.DIE];
/** Seconds for which a struck figure stays pale once it moves again, and the minimum that a figure stands still. */
const [PALE, FRAME] = [0.06, 1 / 60];
/** Within these seconds, several blows light a figure up only once: otherwise it would be nothing but white. */
const SECONDS_BETWEEN_FLASHES = 0.5;

/** The body of a fighter: which motion it plays, and how it stands when it has nothing to do. */
export class Figure extends Component {
  static override readonly needs = [Skeleton];

  private _aniType: string = ERoleSpineAniType.NONE;
  /** Whether it keeps its stance when it is struck, as a boss does. */
  isHeavy = false;
  private _stance: string = ERoleSpineAniType.STAND;
  private _isFallen = false;
  private _onEnd: OnMotionEnd | undefined;
  private _hold: Tween | undefined;
  private _litAt = Number.NEGATIVE_INFINITY;
  /** Each breathes at a pace of its own, so that twins fall out of step. */
  private readonly _pace = 0.85 + 0.3 * Math.random();

  get skeleton(): Skeleton {
    return this.getComponent(Skeleton)!;
  }

  /** Always settles; a figure that is missing plays unseen. */
  async load(path: string): Promise<void> {
    const { skeleton } = this;
    Object.assign(skeleton, { bundle: ESpineBundleNameType.ROLE_PORTRAIT, mirrored: true, mix: MIX });
    skeleton.onComplete = () => this.tellEnd(true);
    this.stand();
    await skeleton.load(path);
  }

  /** The fallen stay down, whatever is asked of them. */
  setRoleAni(name: string, loop: boolean, onEnd?: OnMotionEnd): void {
    const isUnmoved = this.isHeavy && name === ERoleSpineAniType.HIT;
    if (this._isFallen || isUnmoved || name === ERoleSpineAniType.NONE) {
      onEnd?.(false);
      return;
    }
    this.tellEnd(false);
    this._aniType = name;
    this._onEnd = onEnd;
    this.updatePlaySpeedScale();
    this.skeleton.mix = WITHOUT_TRANSITION.includes(name) ? 0 : MIX;
    this.skeleton.play(this.isStanding ? this._stance : name, loop);
  }

  stand(): void {
    if (!this.isStanding || !this.skeleton.isPlaying) this.setRoleAni(ERoleSpineAniType.STAND, true);
  }

  /** What it plays in place of standing: stunned, weak … */
  setStance(stance: string): void {
    if (stance === this._stance) return;
    this._stance = stance;
    if (this.isStanding) this.setRoleAni(ERoleSpineAniType.STAND, true);
  }

  /** Stands still for a moment while everything else goes on. */
  hold(seconds: number): void {
    const { skeleton } = this;
    this._hold?.stop();
    skeleton.paused = true;
    this._hold = tween(skeleton)
      .delay(Math.max(seconds / speedNum(), FRAME))
      .call(() => Object.assign(skeleton, { paused: false }))
      .start();
  }

  /** Stands still in the light of the blow, and recoils unless it is busy. */
  flinch(seconds: number, isHurt: boolean): void {
    if (this.isStanding || this._aniType === ERoleSpineAniType.HIT)
      this.setRoleAni(ERoleSpineAniType.HIT, false, isPlayedOut => isPlayedOut && this.stand());
    this.hold(seconds);
    if (isHurt) this.lightUp(seconds);
  }

  private lightUp(seconds: number): void {
    const { now } = engine.clock;
    if (now - this._litAt < SECONDS_BETWEEN_FLASHES / speedNum()) return;
    this._litAt = now;
    stopTweens(this);
    this.node.flash = this.isHeavy ? 'lit' : 'pale';
    tween(this)
      .delay((seconds + PALE) / speedNum())
      .call(() => Object.assign(this.node, { flash: 'none' }))
      .start();
  }

  fall(): void {
    this.setRoleAni(ERoleSpineAniType.DIE, false);
    this._isFallen = true;
  }

  rise(): void {
    this._isFallen = false;
    this.stand();
  }

  updatePlaySpeedScale(): void {
    const isIdle = this.isStanding || this._aniType === ERoleSpineAniType.WIN;
    this.skeleton.timeScale = speedNum() * (isIdle ? this._pace : 1);
  }

  protected override onDestroy(): void {
    this.tellEnd(false);
  }

  private get isStanding(): boolean {
    return this._aniType === ERoleSpineAniType.STAND;
  }

  private tellEnd(isPlayedOut: boolean): void {
    const onEnd = this._onEnd;
    this._onEnd = undefined;
    onEnd?.(isPlayedOut);
  }
}
