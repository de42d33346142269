/** What `CultivationModule` tells its views. */
export enum CultivationMsg {
  /** Owned or placed materials changed. */
  MATERIAL_UPDATE = 'MATERIAL_UPDATE',
  MATERIAL_TIER_UPDATE = 'MATERIAL_TIER_UPDATE',
}
