import { Locale } from '#core/text/Locale';

/** The chat channels that have seen the result on the screen: each of them sees it once. */
export class ShareChat {
  private readonly _shared = new Set<number>();

  setShareChannelState(channel: number, state: boolean): void {
    if (state) this._shared.add(channel);
    else this._shared.delete(channel);
  }

  /** For a new result. */
  resetShareChannelState(): void {
    this._shared.clear();
  }

  /** `messageTip` tells the player why not, where the channel was used. */
  checkShareState(channel: number): { readonly state: boolean; readonly messageTip: string } {
    const state = this._shared.has(channel);
    return { state, messageTip: state ? Locale('share.channel.finish') : '' };
  }
}
