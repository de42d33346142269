/** The direction that a unit faces. The value is its sign. */
export enum Orientation {
  left = -1,
  right = 1,
}
