import { EFunctionOpenType } from '#enums';
import { dal } from '../dal';

/** The functions that open with the endless tower. */
export const GetNeedOpenSystemOpenWindow1 = () =>
  dal.tploader.functionOpenTpl
    .getFunctionOpenTplList()
    .filter(row => row.condition1(0)?.type() === EFunctionOpenType.TYPE22);

/** What the popup of an opened function shows. */
export const GetNeedOpenSystemOpenWindowById1 = (id: number) => dal.tploader.functionOpenTpl.getFunctionOpenTpl(id);
