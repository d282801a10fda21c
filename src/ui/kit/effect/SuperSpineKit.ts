import { BundleDefine } from '#core/assets/BundleDefine';
import { Component, Skeleton } from '#engine';
import type { FinishedTrack } from './SpineKit';

/** Where figures and effects lie: a bundle, or for the puzzles' heads a folder of the resource bundle. */
export const ESpineBundleNameType = {
  FIGHT_EFFECT: BundleDefine.FIGHT_EFFECT,
  ROLE_PORTRAIT: BundleDefine.ROLE_PORTRAIT,
  RELATIONS: 'ui/relation',
  BATTLE_RELATIONS: 'ui/relation',
} as const;

/** The names of a loaded skeleton's animations: in their order, and to look one up. */
export interface LoadedSkeleton {
  readonly skeletonAniNameList: readonly string[];
  readonly skeletonAniNameList1: ReadonlySet<string>;
}

/** Tells which animations the skeleton in a view has, and when one ends. */
export class RealSpine {
  constructor(private readonly skeleton: Skeleton) {}

  /** Nothing while no skeleton is there. */
  get skeletonData(): LoadedSkeleton | undefined {
    const { names } = this.skeleton;
    return names.length > 0 ? { skeletonAniNameList: names, skeletonAniNameList1: new Set(names) } : undefined;
  }

  /** Sets the callback for the end of an animation that does not loop. Being replaced by another one is no end. */
  setCompleteListener(listener: ((track: FinishedTrack) => unknown) | undefined): void {
    this.skeleton.onComplete = listener && (name => listener({ animation: { name } }));
  }
}

/**
 * Shows the skeleton of a path and plays its animations when told to. What is asked for while it loads plays once it is
 * there. For an effect that a layout names once, `SpineKit` is shorter.
 */
export class SuperSpineKit extends Component {
  static override readonly single = true;
  static override readonly needs = [Skeleton];

  /** Without one, the path alone names the skeleton. */
  bundle = '';

  get skeleton(): Skeleton {
    return this.getComponent(Skeleton)!;
  }

  get realSpine(): RealSpine {
    return new RealSpine(this.skeleton);
  }

  get timeScale(): number {
    return this.skeleton.timeScale;
  }
  set timeScale(value: number) {
    this.skeleton.timeScale = value;
  }

  /** Figures are drawn looking to the left. */
  get mirrored(): boolean {
    return this.skeleton.mirrored;
  }
  set mirrored(value: boolean) {
    this.skeleton.mirrored = value;
  }

  /** Loads the skeleton of a path. Always settles, with whether it is shown: of several paths the last one counts. */
  updateSpinePath(path: string): Promise<boolean> {
    const { skeleton, bundle } = this;
    if (skeleton.path === path && skeleton.bundle === bundle && skeleton.names.length > 0) return Promise.resolve(true);
    skeleton.bundle = bundle;
    return skeleton.load(path);
  }

  /**
   * Skeletons have a single track. A loop that plays already goes on, so that each drawing may ask for it. Whoever has
   * waited for the skeleton may come too late: its window has closed meanwhile.
   */
  setAnimation(_track: 0, name: string, loop: boolean): void {
    if (!this.isValid) return;
    if (!loop || !this.skeleton.isLooping(name)) this.skeleton.play(name, loop);
  }
}
