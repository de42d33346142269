import type { Id, Reply } from '#framework/Commands';
import type { Listener } from '#framework/core/Listener';
import type { AttrValue } from './attribute/AttrValue';
import type { CorpsFlag } from './guild/CorpsFlagView';
import type { Privilege } from './privilege/Privilege';
import type { RewardKeeper } from './reward/KeptRewardParser';

// The game has features that this client lacks. Rewards, conditions and windows still meet them: they ask by name,
// get nothing, and do without. This file says what they would ask.

export interface OwnGuild extends CorpsFlag {
  id: Id;
  name: string;
  level: number;
  corpsFight: number;
  dailyActive: number;
}

interface Guild extends Listener, RewardKeeper {
  /** The spelling is the guild's. */
  hasCrops: boolean;
  corpsName: string;
  corpsVo: OwnGuild | null;
  me: { job: string } | null;
  leader: { id: Id; name: string } | null;
}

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
  // The guild
  CorpsModule: Guild;
  CorpsNetCmd: { viewOtherCorps(corpsId: Id, callback: (reply: Reply<unknown>) => void): void };

  // Dungeons, towers and arenas
  DailySingleModule: { isPass(copyId: number): boolean };
  DharmaModule: Listener & { historyWave: number; checkIsHistoryWin(wave: number): boolean };
  DharmaZhaoshiMgr: { initData(): void };
  EndlessModule: Listener & { historyTierId: number; checkIsHistoryWin(tier: number): boolean };
  TowerModule: Listener & { passlevel: number };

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
  CorpsOtherInfoWin: { openUI(reply: Reply<unknown>): void };
  EvilValleyScene: { openUI(): void };
  FamousBossScene: { openUIVIew(): void };
}
