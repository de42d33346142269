import { WingModuleIdx as Idx } from '#net/protocol/WingModuleIdx';

export interface WingLevel {
  /** Within the level. */
  exp: number;
  /** Counted through all stages. */
  level: number;
  stage: number;
}

export interface WingInfo {
  lvVo: WingLevel;
  /** The followed skin; 0 or absent without one. */
  skinId?: number | null;
  /** The stars of each owned skin. */
  skins?: Record<string, number> | null;
}

export interface WingCommands {
  [Idx.WING_UP_LV](args: { times: number }): { infoVo: WingLevel; activityExp?: number[] | null };
  [Idx.WING_UP_STAGE](): { infoVo: WingLevel };
  [Idx.LEVEL_UP_SKIN](args: { skinId: number }): unknown;
  [Idx.UNLOCK_SKIN](args: { skinId: number }): unknown;
  [Idx.WEAR_SKIN](args: { skinId: number }): unknown;
  [Idx.IMBUE](args: { type: number }): unknown;
  [Idx.ONE_KEY_IMBUE](): unknown;
}
