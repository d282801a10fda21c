export * from './mansion/home';
