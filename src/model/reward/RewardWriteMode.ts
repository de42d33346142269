/** How rewards are shown: toast lines, the reward window, or not at all. */
export enum RewardWriteMode {
  POP = 0,
  TIPS = 1,
  TIPSFLY = 2,
  NONE = 3,
}
