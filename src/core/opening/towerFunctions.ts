import type { tpl } from '#config/schema';
import { EFunctionOpenType as Kind } from '#enums';
import { dal } from '../dal';

/** The values of one kind that a function waits for: in its first condition, or in the alternatives to all of them. */
export function awaitedBy(row: tpl.FunctionOpenTpl, kind: Kind): number[] {
  const alternatives = Array.from({ length: row.condition2Length() }, (_, i) => row.condition2(i));
  return [row.condition1(0), ...alternatives].flatMap(one => (one?.type() === kind ? one.value() : []));
}

/** The functions that open with the endless tower. */
export const GetNeedOpenSystemOpenWindow1 = () =>
  dal.tploader.functionOpenTpl.getFunctionOpenTplList().filter(row => awaitedBy(row, Kind.TYPE22).length > 0);

/** What the popup of an opened function shows. */
export const GetNeedOpenSystemOpenWindowById1 = (id: number) => dal.tploader.functionOpenTpl.getFunctionOpenTpl(id);
