import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { breach } from './testing';

const open = () => WindowKit.instance.OpenWindow(EWindowType.CHUAN_DAO_PING);

/** The veteran's first slot is taken, the second is open, the third cools. */
export const exhibits: Exhibits = {
  PreachBreached: { prepare: breach, open },
  PreachCooling: { open, taps: ['Slots 2'] },
  PreachUnlock: { open, taps: ['Slots 3'] },
  CHUAN_DAO_PING_XIE_XIA: { open, taps: ['Slots 0'] },
  CHUAN_DAO_PING_XUAN_ZE: { open, taps: ['Slots 1', 'Candidates 1'] },
  CHUAN_DAO_PING_LV_UP: { open, taps: ['Slots 1', 'Candidates 2', 'BtnOK'] },
};
