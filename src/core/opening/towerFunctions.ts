import { EFunctionOpenType } from '#enums';
import { models } from '../models';

/** The functions that open with the endless tower. */
export const GetNeedOpenSystemOpenWindow1 = () =>
  models.tploader.functionOpenTpl
    .getFunctionOpenTplList()
    .filter(row => row.condition1(0)?.type() === EFunctionOpenType.TYPE22);

/** What the popup of an opened function shows. */
export const GetNeedOpenSystemOpenWindowById1 = (id: number) => models.tploader.functionOpenTpl.getFunctionOpenTpl(id);
