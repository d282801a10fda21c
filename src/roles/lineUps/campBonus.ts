import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { type CampAddition, campAddition } from '../rules/camps';

export interface FormationAddition {
  readonly additionMap: ReadonlyMap<keyof CampAddition, number>;
  readonly iconPath: string;
}

/** Takes the ids of role rows. */
const getActiveAddtion = (roleIds: readonly number[]): CampAddition => campAddition(dal.tploader, roleIds);

export function getFormationAdditionMap(roleIds: readonly number[]): FormationAddition {
  const { normal, emperor } = getActiveAddtion(roleIds);
  const row = dal.tploader.campAttributeTpl.getTpl(normal);
  return {
    additionMap: new Map([
      ['normal', normal],
      ['emperor', emperor],
    ]),
    iconPath: PathConfig.Img_Formation_Addtion.setValues(row.samecamp(), emperor || row.othercamp()),
  };
}
