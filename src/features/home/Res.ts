export * from './mansion/Res';
