export * from './ActivityLook';
export * from './ActivityPanel';
export * from './ActivityWindow';
export * from './RecordWindow';
