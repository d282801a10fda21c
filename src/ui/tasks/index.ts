export * from './GoalList';
export * from './MissionListWindow';
export * from './states';
export * from './TaskButtons';
export * from './TaskEntry';
export * from './TaskRow';
export * from './Tasks';
