export * from './ActivityLook';
export * from './ActivityPanel';
export * from './ActivityPopup';
export * from './ActivityWindow';
export * from './ListPanel';
export * from './RecordWindow';
