export * from './ResourceItemComp';
export * from './ResourceSmallIcon';
