import { LocaleFormat } from '#core/text/Locale';
import { timeParts } from '#core/time/FormatTimeString';

/** A length of time in words, without the units that do not matter yet or any more. */
export function roughTime(time: number): string {
  const { days, hours, minutes, seconds } = timeParts(time);
  if (days > 0) return LocaleFormat('active_timeout_common_time_1', days, hours);
  if (hours > 0) return LocaleFormat('active_timeout_common_time_2', hours, minutes, seconds);
  if (minutes > 0) return LocaleFormat('active_timeout_common_time_3', minutes, seconds);
  return seconds > 0 ? LocaleFormat('active_timeout_common_time_4', seconds) : '';
}
