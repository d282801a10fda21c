export * from './secretPlace/SecretPlace';
