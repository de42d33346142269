/** A place where more of a thing can be got. */
export interface GainWay {
  /** A good, a guide or a UI id; a parameter may follow after a comma. */
  readonly type: string;
  /** Text of the button that leads there; may be empty. */
  readonly actionName: string;
}
