/** Results for the callback of an opened view. */
export const UIOpenResult = {
  success: 0,
  netFail: 1,
  unfind: 2,
  unknown: 3,
  /** The view was opened, but only after two seconds or more. */
  overtime: 4,
  /** The view was open already, and was refreshed. */
  already: 5,
} as const;

export type UIOpenResultValue = (typeof UIOpenResult)[keyof typeof UIOpenResult];
export type OpenCallback = (result: UIOpenResultValue) => void;
