import { AnimNames, BaseMapAIObject } from './BaseMapAIObject';

/** The player's figure. */
export class MapPlayerObject extends BaseMapAIObject {
  /** The animations that show its back while it heads up the screen, if the skeleton has them with a "2". */
  fromBehind: readonly string[] = [AnimNames.walk];

  override playAnimation(name: string, onEnd?: () => unknown): void {
    const isHeadingUp = this.moveRotation > 0 && this.moveRotation < 180;
    const showsBack = isHeadingUp && this.fromBehind.includes(name) && this.animPlayer.hasAnimation(`${name}2`);
    super.playAnimation(showsBack ? `${name}2` : name, onEnd);
  }
}
