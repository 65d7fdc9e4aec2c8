/** Where the data layer gets its answers from. */
export enum TaskEnvironment {
  production = 'production',
  development = 'development',
  /** No backend: everything is answered at once on the device. */
  memory = 'memory',
}
