import { battleSwitches } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import type { Exhibits } from '#gallery/Exhibit';
import { playReadyFight, readyFight } from '../controls/testing';
import { importRoles } from './importRoles';

function openWorkbench(): void {
  dal.battle.switches = battleSwitches({ isBattlePreviewMode: true, isBattlePreviewServerMode: true });
  importRoles(JSON.stringify(readyFight().rolelist));
  playReadyFight();
}

export const exhibits: Exhibits = {
  Workbench: { open: openWorkbench, taps: ['BtnPause'] },
  WorkbenchGrid: { open: openWorkbench, taps: ['BtnPause', 'Grid0 BtnSet'] },
};
