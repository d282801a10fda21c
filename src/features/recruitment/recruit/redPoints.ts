import { dal } from '#core/dal';
import { enumConvertList } from '#core/util/enumConvertList';
import { ERecruitRedPointId as Id, ERecruitRedPointType as Type } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

export const typeKey = (type: Type): string => `recruit-${type}`;
export const idKey = (id: Id): string => `recruit-id-${id}`;

function isIdRed(id: Id): boolean {
  const { recruit } = dal;
  switch (id) {
    case Id.ID1:
      return recruit.wishes.canSetZhuFu();
    case Id.ID2:
      return recruit.wishes.canReceiveZhuFu();
    case Id.ID3:
      return recruit.getHalfShow();
    case Id.ID5:
      return recruit.canNormalRecruitById(id);
    case Id.ID7:
    case Id.ID8:
    case Id.ID9:
      return recruit.wishes.canSetXinYuanById(id);
    case Id.ID11:
      return recruit.camps.canCampRecruitById(id);
    default:
      return false;
  }
}

function isTypeRed(type: Type): boolean {
  switch (type) {
    case Type.TYPE1:
      return enumConvertList(Id).some(id => id < Id.ID10 && isIdRed(id));
    case Type.TYPE2:
      return enumConvertList(Id).some(id => id >= Id.ID10 && isIdRed(id));
    case Type.TYPE3:
      return dal.recruit.boxes.canReceiveBaoXiang();
    case Type.TYPE4:
      return dal.recruit.checkFriendRecruit();
    case Type.TYPE5:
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
