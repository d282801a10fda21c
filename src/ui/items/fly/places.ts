import type { ItemIconParamsInfo } from '#config/values';
import { type Component, type ComponentClass, engine, type Node } from '#engine';
import { EHeadResType } from '#enums';
import { ResourceItemComp } from '../counters';
import { FlyTarget } from './FlyTarget';

/** Later windows lie above earlier ones, so the last one that shows is the one that the player sees. */
const topmost = <T extends Component>(type: ComponentClass<T>, fits: (component: T) => boolean): T | undefined =>
  engine.stage.root.getComponentsInChildren(type).findLast(one => one.node.activeInHierarchy && fits(one));

export const markedPlace = (of: FlyTarget['of']): Node | undefined => topmost(FlyTarget, one => one.of === of)?.node;

/** The picture on the counter of a thing, if the screen has one. */
export const counterOf = ({ type, itemId }: Pick<ItemIconParamsInfo, 'type' | 'itemId'>): Node | undefined =>
  topmost(ResourceItemComp, one => one.resType === type && (type !== EHeadResType.GOODS || one.itemId === itemId))
    ?.resIcon.node;
