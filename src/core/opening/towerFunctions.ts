import type { tpl } from '#config/schema';
import { EFunctionOpenType } from '#enums';
import { dal } from '../dal';

/** Whether a function asks for the endless tower: in its first condition, or in an alternative to all of them. */
function waitsForTower(row: tpl.FunctionOpenTpl): boolean {
  const alternatives = Array.from({ length: row.condition2Length() }, (_, i) => row.condition2(i));
  return [row.condition1(0), ...alternatives].some(one => one?.type() === EFunctionOpenType.ENDLESS_TOWER);
}

/** The functions that open with the endless tower. */
export const GetNeedOpenSystemOpenWindow1 = () =>
  dal.tploader.functionOpenTpl.getFunctionOpenTplList().filter(waitsForTower);

/** What the popup of an opened function shows. */
export const GetNeedOpenSystemOpenWindowById1 = (id: number) => dal.tploader.functionOpenTpl.getFunctionOpenTpl(id);
