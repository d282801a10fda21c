import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';

export const slotTitle = (pos: number): string => Locale(`role_talent_title_${dal.role.getTalentActiveQuality(pos)}`);
