/** What `LotteryNewThemeModule` tells its views. */
export enum LotteryNewThemeMsg {
  GRAND_CHANGE = 'GRAND_CHANGE',
  LOTTERY_UPDATE = 'LOTTERY_UPDATE',
}
