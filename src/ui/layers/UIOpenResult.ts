/** What the callback of an opened view is told. */
export const UIOpenResult = {
  success: 0,
  netFail: 1,
  unfind: 2,
  unknown: 3,
  /** It is there, after two seconds or more. */
  overtime: 4,
  /** It was there already; it has been refreshed. */
  already: 5,
} as const;

export type UIOpenResultValue = (typeof UIOpenResult)[keyof typeof UIOpenResult];
export type OpenCallback = (result: UIOpenResultValue) => void;
