/** A screen that the app is to start with. */
export interface AddressedScene {
  name: string;
  /** JSON. */
  parameters: string;
}
