export * from './base-action';
export * from './controlled';
export * from './delays';
export * from './durations';
export * from './queues';
