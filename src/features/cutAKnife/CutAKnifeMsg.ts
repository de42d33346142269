/** What `CutAKnifeModule` tells its views. */
export enum CutAKnifeMsg {
  CUT_A_KNIFE_SEND = 'CUT_A_KNIFE_SEND',
  /** The player has tried to help, or has been helped. */
  CUT_A_KNIFE_HELP = 'CUT_A_KNIFE_HELP',
  CUT_A_KNIFE_BUY_GIFT = 'CUT_A_KNIFE_BUY_GIFT',
}
