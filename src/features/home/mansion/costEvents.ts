import { dal } from '#core/dal';
import type { Event } from '#core/Event';

/** For a screen with costs: its own events, and those after which anything that it shows may have changed. */
export const withCostEvents = (...own: Event<any>[]): Event[] => [
  ...own,
  dal.home.eventManager.evtHomeInfoUpdate,
  dal.general.evtResourceUpdate,
  dal.goods.evtGoodsIdListUpdate,
  dal.goods.evtGoodsIdListDeleteUpdate,
];
