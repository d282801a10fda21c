export * from '../sevenDayChallenge/tasks';
