// The game has features that this client lacks. Rewards, conditions and windows still meet them: they ask by name,
// get nothing, and do without. This file says what they would ask.

export interface AbsentModels {
  // Dungeons, towers and arenas
  DharmaZhaoshiMgr: { initData(): void };
}

// biome-ignore lint/suspicious/noEmptyInterface: none is absent now
export interface AbsentViews {}
