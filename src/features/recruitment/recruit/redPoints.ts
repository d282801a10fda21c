import { dal } from '#core/dal';
import { enumConvertList } from '#core/util/enumConvertList';
import { ERecruitRedPointId as Id, ERecruitRedPointType as Type } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

export const typeKey = (type: Type): string => `recruit-${type}`;
export const idKey = (id: Id): string => `recruit-id-${id}`;

function isIdRed(id: Id): boolean {
  const { recruit } = dal;
  switch (id) {
    case Id.CHOOSE_BLESSING:
      return recruit.wishes.canSetZhuFu();
    case Id.RECEIVE_BLESSING:
      return recruit.wishes.canReceiveZhuFu();
    case Id.FREE_TICKETS:
      return recruit.getHalfShow();
    case Id.NORMAL_TEN:
      return recruit.canNormalRecruitById(id);
    case Id.FIRST_WISH:
    case Id.SECOND_WISH:
    case Id.THIRD_WISH:
      return recruit.wishes.canSetXinYuanById(id);
    case Id.CAMP_TEN:
      return recruit.camps.canCampRecruitById(id);
    default:
      return false;
  }
}

function isTypeRed(type: Type): boolean {
  switch (type) {
    case Type.NORMAL:
      return enumConvertList(Id).some(id => id < Id.CAMP_ONE && isIdRed(id));
    case Type.CAMP:
      return enumConvertList(Id).some(id => id >= Id.CAMP_ONE && isIdRed(id));
    case Type.BOXES:
      return dal.recruit.boxes.canReceiveBaoXiang();
    case Type.FRIENDSHIP:
      return dal.recruit.checkFriendRecruit();
    case Type.ENDLESS_TOWER:
      return dal.recruit.checkEndlessRecruit();
    default:
      return false;
  }
}

/** "recruit" for the whole hall, and the keys of `typeKey` and `idKey`. */
export class RedPointRecruit extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const parts = this.typeStrList.length - 1;
    if (parts === 1) return isTypeRed(this.numberAt(1));
    if (parts === 2) return isIdRed(this.numberAt(2));
    return enumConvertList(Type).some(isTypeRed);
  }
}
