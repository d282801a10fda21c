import { Locale } from '#core/text/Locale';
import { getTalentActiveQuality } from './slots';

export const slotTitle = (pos: number): string => Locale(`role_talent_title_${getTalentActiveQuality(pos)}`);
