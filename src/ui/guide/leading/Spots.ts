import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { type Component, Node } from '#engine';
import { type ENoviceStepType, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';
import type { GuideTarget } from '../steps/records';
import { type Spot, tabSpot } from '../steps/Spot';
import { topWindow } from './sight';

/** Returns what to point at, or nothing while there is nothing. Called ten times a second while a step needs it. */
export type Finder = (step: ENoviceStepType) => Node | GuideTarget | undefined | false;

interface Mark {
  readonly spot: Spot;
  readonly owner: Component;
  readonly find: Finder;
}

/** Which nodes the screens offer to the guide. */
export class Spots {
  private _marks: readonly Mark[] = [];

  /** Registers how a spot is found. The mark lasts as long as its owner, and counts while the owner's node shows. */
  mark(owner: Component, spot: Spot, find: Finder): void {
    this._marks = [...this._marks.filter(mark => mark.owner.isValid), { spot, owner, find }];
  }

  targetsOf(spot: Spot, step: ENoviceStepType): GuideTarget[] {
    return this.find(spot, step).flatMap(found => (found instanceof Node ? { maskNode: found } : found || []));
  }

  private find(spot: Spot, step: ENoviceStepType): ReturnType<Finder>[] {
    if (spot === 'mainScreen') return [WindowKit.instance.hasUiPersist && UIRoot.instance._menuFrame];
    if (spot === 'leave' && isPlaceToLeave()) return [closeButtonIn(topWindow())];
    if (spot === tabSpot(dal.user.menuFrameSelectTabType)) return [];
    const marks = this._marks.filter(
      mark => mark.spot === spot && mark.owner.isValid && mark.owner.node.activeInHierarchy,
    );
    if (spot !== 'close') return marks.map(mark => mark.find(step));
    // A window in which something can be claimed marks that as `close`: nobody is led away from a gift.
    const top = topWindow();
    const gift = marks.find(({ owner }) => top && owner.node.isChildOf(top));
    return [gift ? gift.find(step) : closeButtonIn(top)];
  }
}

/**
 * Windows whose close button is the spot `leave`. Leaving others would end what has just begun. The altar of rises
 * marks its button itself, once all is done there.
 */
const PLACES_TO_LEAVE: readonly EWindowType[] = [
  EWindowType.ADVENTURE_NEWS,
  EWindowType.ADVENTURE_NEWS_TASK,
  EWindowType.ARENA_CENTER,
  EWindowType.CHUAN_DAO_PING,
  EWindowType.EXERCISE_LAND_MAIN,
  EWindowType.FATE_TRAVEL_ADVANCE,
  EWindowType.FATE_TRAVEL_MAIN,
  EWindowType.LUN_JIAN_FENG,
  EWindowType.LUN_JIAN_FENG_CHALLENGE,
  EWindowType.RECRUIT_AWARD,
  EWindowType.RECRUIT_MAIN,
  EWindowType.ROLE_INFO,
];

function isPlaceToLeave(): boolean {
  const top = WindowKit.instance.windows.findLast(({ node }) => node.active);
  return top !== undefined && PLACES_TO_LEAVE.includes(top.windowType);
}

export function closeButtonIn(node: Node | undefined): Node | undefined {
  if (!node?.active) return undefined;
  if (node.name === 'BtnClose') return node;
  for (const child of node.drawOrder.toReversed()) {
    const found = closeButtonIn(child);
    if (found) return found;
  }
  return undefined;
}
