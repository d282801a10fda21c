export * from './FunctionOpenCheck';
export * from './functions';
export * from './jumps';
export * from './menuFrame';
export * from './Navigator';
export * from './openAfter';
export * from './SystemFunctionIdDefine';
