export * from '../sevenDayChallenge/days';
