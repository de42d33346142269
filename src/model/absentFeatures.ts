import type { Id } from '#framework/Commands';
import type { Listener } from '#framework/core/Listener';
import type { AttrValue } from './attribute/AttrValue';
import type { Privilege } from './privilege/Privilege';
import type { RewardKeeper } from './reward/KeptRewardParser';

// The game has features that this client lacks. Rewards, conditions and windows still meet them: they ask by name,
// get nothing, and do without. This file says what they would ask.

/** The buildings of one kind. */
interface Buildings {
  baseLo: { name: string } | undefined;
  /** The completed one of the lowest level. */
  maxLevelVo(): { level: number } | undefined;
}

interface Homestead extends Listener {
  isOpen(): boolean;
  getAttr(): readonly AttrValue[];
  getBaseIdLoData(baseId: number): Buildings | undefined;
  getIndexVoData(configId: number, index: number): { isUnlock(): boolean } | undefined;
  /** The kind of building that grants the privilege. */
  buildBaseId(privilege: Privilege): number | undefined;
}

/** A feature that draws a map of its own, which gives way to a battle. */
interface OwnMap {
  changeInsMainSceneVisible(isShown: boolean): void;
}

export interface AbsentModels {
  // Dungeons, towers and arenas
  DailySingleModule: { isPass(copyId: number): boolean };
  DharmaModule: Listener & { historyWave: number; checkIsHistoryWin(wave: number): boolean };
  DharmaZhaoshiMgr: { initData(): void };
  EndlessModule: Listener & { historyTierId: number; checkIsHistoryWin(tier: number): boolean };

  // The companion dungeon
  PetDungeonMapMovementManager: OwnMap;
  PetDungeonModule: { petId: Id | null };

  // The homestead
  InstallationDataMgr: {
    getPetEnterInsVo(petId: Id): { name: string } | undefined;
    clearPetData(): void;
    resetPetStarData(petId?: Id): void;
  };
  InstallationModule: Homestead;
  InstallationUIMgr: OwnMap & { openInstallationScene(showTips: boolean, baseId: number): void };
  PlantModule: RewardKeeper & { getFruitNum(code: number): number };
  TimeQueueModule: RewardKeeper & { hasQueueNum(): number };
}

export interface AbsentViews {
  EvilValleyScene: { openUI(): void };
  FamousBossScene: { openUIVIew(): void };
}
