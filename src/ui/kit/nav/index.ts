export * from './FunctionOpenCheck';
export * from './functions';
export * from './jumps';
export * from './Navigator';
export * from './openAfter';
