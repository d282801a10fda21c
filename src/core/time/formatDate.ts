import { StringUtil } from '../text/StringUtil';
import { countdownText } from './FormatTimeString';
import { inMilliseconds, type Seconds } from './units';

/** Day and time of a moment in milliseconds. */
export const formatDate = (time: number | Date): string => StringUtil.format(new Date(time), 'yyyy-MM-dd hh:mm');

/** The time of day of a moment in milliseconds. */
export const formatTimestampToHMS = (time: number): string => StringUtil.format(new Date(time), 'hh:mm:ss');

export const formatTime = (time: Seconds): string => countdownText(inMilliseconds(time));
