export * from './theme';
export * from './typography';
export * from './money';
export * from './icons';
export * from './loader';
export * from './buttons';
