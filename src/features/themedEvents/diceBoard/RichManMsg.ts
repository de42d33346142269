/** What `RichManModule` tells its views. */
export enum RichManMsg {
  /** A board has arrived, a throw has been made, or something was claimed. */
  INFO_CHANGE = 'INFO_CHANGE',
}
