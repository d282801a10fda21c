import { dal } from '#core/dal';
import { EClimbType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { CommonRecordWindow } from './CommonRecordWindow';

export const exhibits: Exhibits = {
  FightRecords: () =>
    CommonRecordWindow.open({ typeStr: 'climb', id: dal.tploader.climbTpl.getTpl(EClimbType.BUZHOU, 30).id() }),
};
