/** Gemstones of martial arts and of equipment slots. */
export const GemstoneModuleIdx = {
  MODULE: 85,

  // Requests
  INLAY: 1,
  SYNTHESIS: 2,
  LEVEL_UP: 3,
  TYPE_UNLOAD: 4,
  UNLOAD: 5,
  DOUBLE_ATTR_SYNTHESIS: 6,
  BATCH_LEVEL_UP: 7,
  DECOMPOSE: 8,
  SINGLE_INLAY: 9,
  STYLE_UNLOCK: 10,
  STYLE_LEVEL_UP: 11,
  STYLE_RESET: 12,
  SELECT_STYLE: 13,
  GEMSTONE_TRANSFORM: 14,
} as const;
