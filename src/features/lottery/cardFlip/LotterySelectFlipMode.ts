export enum LotterySelectFlipMode {
  /** The card that was tapped. */
  normalFlip = 'normalFlip',
  /** Card after card, until the grand prize turns up. */
  oneKeyFlip = 'oneKeyFlip',
}
