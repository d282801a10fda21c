import { Locale, LocaleFormat, Translate } from '#core/text/Locale';
import { escapeRichText } from '#core/text/richText';
import { FormatTime } from '#core/time/FormatTime';
import type { MailInfo } from '#protocol/mail';
import { MAIL_KEPT, systemSenders } from './rules';

type SpanKeys = readonly [weeks: string, days: string, hours: string, minutes: string];

const AGE: SpanKeys = ['common_week_befor', 'common_day_befor', 'common_hour_befor', 'common_min_befor'];
const EXPIRY: SpanKeys = ['mail_guoqi_tips1', 'mail_guoqi_tips2', 'mail_guoqi_tips3', 'mail_guoqi_tips4'];
const WEEK_DAYS = 7;

/** The span between now and a time in its largest unit; nothing below a minute. */
function spanText(time: number, keys: SpanKeys): string {
  const { D, h, m } = FormatTime(time);
  const counts = [Math.floor(D / WEEK_DAYS), D, h, m];
  const unit = counts.findIndex(count => count > 0);
  return unit < 0 ? '' : LocaleFormat(keys[unit], counts[unit]);
}

export const ageText = ({ time }: MailInfo): string => spanText(time, AGE);
export const expiryText = ({ time }: MailInfo): string => spanText(time + MAIL_KEPT, EXPIRY);

/** A title or the sender. */
export const mailText = (mail: MailInfo, field: 'title' | 'subTitle' | 'name'): string =>
  systemSenders.includes(mail.name) ? Locale(mail[field]) : mail[field];

/** A rich text. Only the system's own words may hold marks and links: any other may be a player's. */
export function bodyText({ name, contect, params }: MailInfo): string {
  if (!systemSenders.includes(name)) return escapeRichText(Locale(contect));
  return params.length > 0 ? LocaleFormat(contect, ...params.map(Translate)) : Locale(contect);
}
