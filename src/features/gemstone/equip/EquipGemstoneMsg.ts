/** What the screen of the gear's gems hears. */
export enum EquipGemstoneMsg {
  /** Both told by `EquipGemstoneInlayMgr`, with the id of the piece. */
  GEMSTONE_DEPLOY = 'GEMSTONE_DEPLOY',
  GEMSTONE_UNLOAD = 'GEMSTONE_UNLOAD',
  /** Told by `EquipGemstoneModel`: gems were gained or used up. */
  GEMSTONE_GET = 'GEMSTONE_GET',
  /** Told by `EquipGemstoneModel`: more or fewer of them are free. */
  GEMSTONE_UPDATE = 'GEMSTONE_UPDATE',
}
