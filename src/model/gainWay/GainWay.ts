/** A way to get more of a thing. */
export interface GainWay {
  /** The id of a good, a guide or a function. A parameter may follow after a comma. */
  readonly type: string;
  /** Text of the button that leads there. It may be empty. */
  readonly actionName: string;
}
