import { PathConfig } from '#core/PathConfig';

/** One animation on the body of whoever carries a buff. */
export interface BuffEffect {
  /** Fills the path of buff effects; with `notBuffPath` it is the whole path. */
  readonly display_id: string;
  readonly notBuffPath?: boolean;
  readonly playAnim: string;
  /** 1 lays it under the fighter. */
  readonly under_show?: 0 | 1;
  readonly showDelayTime?: number;
  readonly effectScale?: number;
  readonly posX?: number;
  readonly posY?: number;
  /** It rises with the bars of a tall fighter. */
  readonly isLifeBarOffsetY?: boolean;
}

export interface BuffDisplayConfig {
  readonly effectList: readonly BuffEffect[];
}

export const buffEffectPath = ({ display_id, notBuffPath }: BuffEffect): string =>
  notBuffPath ? display_id : PathConfig.Spine_Buff_Effect.replace('{0}', display_id);
