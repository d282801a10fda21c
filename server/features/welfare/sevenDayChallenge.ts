export * from './sevenDayChallenge/sevenDayChallenge';
