export * from './arrivals';
export * from './Celebration';
