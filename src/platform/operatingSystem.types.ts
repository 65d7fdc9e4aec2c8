export type OperatingSystem = 'ios' | 'android';
