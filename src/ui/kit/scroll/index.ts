export * from './SuperScrollView';
