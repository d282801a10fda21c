/** At least two digits. */
export const FormatNumStr = (value: number): string => String(value).padStart(2, '0');
