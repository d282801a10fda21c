import type { TextId } from '#config/schema';
import { ECampType, type EGeniusType, EOutlineType } from '#enums';

/** A buff of a run, whichever mode it comes from. */
export interface CommonBuff {
  /** Its id in the mode. */
  readonly buffID: number;
  readonly name: TextId;
  readonly desc: TextId;
  readonly iconRes: string;
  /** Whom it favours; `NONE` in both stands for everybody. */
  readonly camp: ECampType;
  readonly outline: EOutlineType;
  readonly quality: number;
}

/** A role that takes part in the run. */
export interface CommonRole {
  readonly instanceID: number;
  /** The id of its row in the tables. */
  readonly roleID: number;
  readonly quality: number;
  readonly level: number;
  readonly camp: ECampType;
  readonly outline: EOutlineType;
  readonly genius?: EGeniusType;
}

export interface BuffBagViewInfo {
  readonly buffList: readonly CommonBuff[];
  /** In the order in which they are shown. */
  readonly roleList: readonly CommonRole[];
}

type School = Pick<CommonBuff, 'camp' | 'outline'>;

export function favours({ camp, outline }: School, role: School): boolean {
  const isForAll = camp === ECampType.NONE && outline === EOutlineType.NONE;
  return isForAll || role.camp === camp || role.outline === outline;
}

export const relatedRoles = (buff: CommonBuff, roles: readonly CommonRole[]): CommonRole[] =>
  roles.filter(role => favours(buff, role));
