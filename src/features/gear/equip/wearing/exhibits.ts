import type { Exhibits } from '#gallery/Exhibit';
import { atRole, BLADE } from '../testing';
import { suited } from './testing';

export const exhibits: Exhibits = {
  EquipBreaksSuit: atRole(suited, BLADE, 'BtnReplace'),
};
