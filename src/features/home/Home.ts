export * from './mansion/Home';
