import { dal } from '#core/dal';
import type { Component } from '#engine';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

class CostWatch extends UIBasePanel {
  watch(refresh: () => void): void {
    const changed = () => refresh();
    this.listen(dal.home.eventManager.evtHomeInfoUpdate, changed);
    this.listen(dal.general.evtResourceUpdate, changed);
    this.listen(dal.goods.evtGoodsIdListUpdate, changed);
    this.listen(dal.goods.evtGoodsIdListDeleteUpdate, changed);
  }
}

/** Redraws a screen with costs whenever the holdings change or the home comes anew, for as long as it lives. */
export function watchCosts(screen: Component, refresh: () => void): void {
  screen.node.addComponent(CostWatch).watch(refresh);
}
