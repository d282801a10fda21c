import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { EFunctionOpenId } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { topLevelOf } from './rules/resonance';

const hasGoods = (): boolean => dal.secretPlace.mapInfo.goods.size > 0;

/** Walks outwards from the player's points, and goes on only from those that are lit. */
function canRaiseAnyPoint(): boolean {
  const info = dal.secretPlace.homeGodResonanceInfo;
  const reached = new Set(info.pointInfo.map(({ point }) => point));
  for (const id of reached) {
    const row = dal.tploader.homeGodResonanceMapTpl.getTpl(id);
    if (!row || topLevelOf(row) === 0) continue;
    if (dal.secretPlace.canRaiseGodPoint(row)) return true;
    if (info.getPointInfo(id).level > 0) for (const next of elements(row, 'connectPoint')) reached.add(next);
  }
  return false;
}

/** "homeSecret", "homeSecret-secret", "homeSecret-god" and "homeSecret-secret-drawAward". */
export class RedPointHomeSecret extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isOpen(EFunctionOpenId.SECRET_PLACE) && this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const [, part, detail] = this.typeStrList;
    if (part === undefined) return this.isAreaRed() || this.isResonanceRed() || hasGoods();
    if (detail !== undefined) return detail === 'drawAward' && hasGoods();
    return part === 'secret' ? this.isAreaRed() : part === 'god' && this.isResonanceRed();
  }

  private isAreaRed(): boolean {
    const place = dal.secretPlace;
    if (!place.checkHomeSecretInfoState()) {
      this.askFor('secretPlaceInfo', () => place.fetchSecretPlaceGetInfoRequest());
      return false;
    }
    if (!this.isOpen(EFunctionOpenId.HOME)) return false;
    return hasGoods() || (place.checkIsCanExplore() && place.checkIsCanExploreRole());
  }

  private isResonanceRed(): boolean {
    if (dal.secretPlace.checkHomeGodInfoState()) return this.isOpen(EFunctionOpenId.HOME) && canRaiseAnyPoint();
    this.askFor('secretPlaceResonance', () => dal.secretPlace.fetchSecretPlaceResonanceRequest());
    return false;
  }
}
