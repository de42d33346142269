import type { Id } from '#framework/Commands';
import type { Listener } from '#framework/core/Listener';

// The game has features that this client lacks. Rewards, conditions and windows still meet them: they ask by name,
// get nothing, and do without. This file says what they would ask.

/** A feature that draws a map of its own, which gives way to a battle. */
interface OwnMap {
  changeInsMainSceneVisible(isShown: boolean): void;
}

export interface AbsentModels {
  // Dungeons, towers and arenas
  DharmaModule: Listener & { historyWave: number; checkIsHistoryWin(wave: number): boolean };
  DharmaZhaoshiMgr: { initData(): void };
  /** Its entry is decided by the place in group fighting. */
  FightingPlatformModule: { updateGroupFightingRank(rank: number): void };

  // The companion dungeon
  PetDungeonMapMovementManager: OwnMap;
  PetDungeonModule: { petId: Id | null };
}

export interface AbsentViews {
  FamousBossScene: { openUIVIew(): void };
}
