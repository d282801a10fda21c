import { LocaleFormat } from '#core/text/Locale';
import { timeParts } from '#core/time/FormatTimeString';

/** "0时59分12秒后可再加入" */
export function rejoinText(left: number): string {
  const { days, hours, minutes, seconds } = timeParts(left);
  return LocaleFormat('faction_tips52', LocaleFormat('guild.rejoinTime', 24 * days + hours, minutes, seconds));
}
