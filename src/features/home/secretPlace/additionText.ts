/** 1500 reads "+15%", and 0 "0%". */
export const additionText = (rate: number): string => `${rate > 0 ? '+' : ''}${rate / 100}%`;
