export * from './decode';
export * from './encode';
export * from './MessageError';
export * from './message';
export * from './service';
