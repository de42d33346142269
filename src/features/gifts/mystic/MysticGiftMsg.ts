/** What `MysticGiftModule` tells. */
export enum MysticGiftMsg {
  TRIGGER_GIFT = 'TRIGGER_GIFT',
  FINISH_GIFT = 'FINISH_GIFT',
  EXPIRE_GIFT = 'EXPIRE_GIFT',
}
