export * from './theme';
export * from './typography';
export * from './money';
