export enum PreviewState {
  LOCKED = 1,
  DRAWABLE = 2,
  DRAWN = 3,
}
