export * from './states';
export * from './TaskButtons';
export * from './TaskEntry';
export * from './TaskRow';
export * from './Tasks';
