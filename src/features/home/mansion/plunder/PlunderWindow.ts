import { dal } from '#core/dal';
import type { HomePlunderInfo } from '#protocol/home';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** A window of the waiting plunder. The reels rest while it is open, and are freed however it is closed. */
export abstract class PlunderWindow<Data = unknown> extends UIBaseWindow<Data> {
  protected abstract showPlunder(plunder: HomePlunderInfo): void;

  protected override onLoad(): void {
    super.onLoad();
    const plunder = dal.home.getCacheRaffleInfo()?.plunder;
    if (plunder) this.showPlunder(plunder);
    // The plunder was lost with the connection. It comes again with the next state.
    else this.after(0, () => this.leave());
  }

  override onClose(): void {
    // The game may have begun anew.
    dal.home?.eventManager.evtAutoRaffle.trigger();
  }
}
