export type { Shots } from './Shots';
export type { Sounds } from './Sounds';
export * from './Track';
