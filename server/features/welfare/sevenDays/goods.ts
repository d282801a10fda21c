export * from '../sevenDayChallenge/goods';
