import type { ECampType, EGeniusType, EOutlineType, EQualityType } from '#enums';
import { Locale } from './Locale';

export const getRoleQualityName = (quality: EQualityType): string => Locale(`RoleQualityStr.${quality}`);

export const getRoleGeniusName = (genius: EGeniusType): string => Locale(`RoleGeniusStr.${genius}`);

export const getRoleCampName = (camp: ECampType): string => Locale(`RoleTypeStr.${camp}`);

export const getRoleOutlineName = (outline: EOutlineType): string => Locale(`role_outline_str_${outline}`);
