/** How a bullet flies. The curved kinds tell from which end their control point is measured. */
export enum BulletPathType {
  StraightLine = 0,
  XYStart = 1,
  XYEnd = 2,
  XStart_YEnd = 3,
  XEnd_YStart = 4,
}
