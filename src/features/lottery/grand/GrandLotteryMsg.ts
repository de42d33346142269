/** What a lottery with a grand prize tells its views. */
export enum GrandLotteryMsg {
  GRAND_CHANGE = 'GRAND_CHANGE',
  LOTTERY_UPDATE = 'LOTTERY_UPDATE',
}
