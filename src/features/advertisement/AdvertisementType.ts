/** The placements that code names; others stand in the rows of their features. */
export enum AdvertisementType {
  COMMON_GIFT = 'COMMON_GIFT',
  LUCKY_WHEEL = 'LUCKY_WHEEL',
  PET = 'PET',
  CAVERN = 'CAVERN',
  DARK_SINGLE = 'DARK_SINGLE',
  ONLINE_GIFT = 'ONLINE_GIFT',
  STORE = 'STORE',
  CORPS_TASK_ADVERTISEMENT = 'CORPS_TASK_ADVERTISEMENT',
}
