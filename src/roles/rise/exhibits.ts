import { dal } from '#core/dal';
import { EQualityType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

/** The veteran has a copy and a spirit body for this one; they stand right behind it in the list. */
const hopeful = () => dal.role.getRoleList().find(role => role.id === 1014 && role.quality === EQualityType.GUANHAI);

const openAltar = () => WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY, undefined);
const openWithRole = () => WindowKit.instance.OpenWindow(EWindowType.ROLE_UP_QUALITY, hopeful()?.instanceId);
const MATERIALS = ['Roles 1', 'Roles 2'];

export const exhibits: Exhibits = {
  RiseChosen: { open: openWithRole, taps: ['Roles 1'] },
  RiseReady: { open: openWithRole, taps: MATERIALS },
  ROLE_UP_QUALITY_INFO: { open: openWithRole, taps: [...MATERIALS, 'BtnUpQuality'] },
  ROLE_UP_QUALITY_SUCCESS: { open: openWithRole, taps: [...MATERIALS, 'BtnUpQuality', 'BtnOK'] },
  ROLE_UP_QUALITY_ONE_KEY: { open: openAltar, taps: ['BtnOneKey'] },
  RiseSmart: { open: openAltar, taps: ['BtnSmart'] },
};
