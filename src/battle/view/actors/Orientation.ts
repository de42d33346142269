/** Where a unit looks. The value is the sign of that direction. */
export enum Orientation {
  left = -1,
  right = 1,
}
