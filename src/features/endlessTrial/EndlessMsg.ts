/** Events of the endless trial's model. */
export const EndlessMsg = {
  /** Today's climb or the highest tier has changed. */
  ENDLESS_TIER_UPDATE: 'ENDLESS_TIER_UPDATE',
  /** Buffs are offered. */
  ENDLESS_OBTAIN_BUFF: 'ENDLESS_OBTAIN_BUFF',
  /** The cells hold other buffs. */
  ENDLESS_SELECT_BUFF: 'ENDLESS_SELECT_BUFF',
  ENDLESS_GIVEUP_BUFF: 'ENDLESS_GIVEUP_BUFF',
  ENDLESS_STAGE_REW_UPDATE: 'ENDLESS_STAGE_REW_UPDATE',
  /** The server chooses by the preset, or no longer. */
  ENDLESS_PRESET_UPDATE: 'ENDLESS_PRESET_UPDATE',
  /** A new climb begins: what was on offer is gone. */
  ENDLESS_RESET: 'ENDLESS_RESET',
} as const;
