import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { AttrValue } from '#model/attribute/AttrValue';
import { offered } from '#model/lateModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import type { SkillLevels } from '../model/skillMaps';
import type { MoveLevels, MoveRecord, MoveStages } from '../records';

declare module '#model/lateModel' {
  interface Managers {
    MartialArtsZhaoshiMgr: MartialArtsZhaoshiMgr;
  }
}

/** The moves that the player owns, and which card wears which. */
@offered('MartialArtsZhaoshiMgr')
@SingletonM
export class MartialArtsZhaoshiMgr extends Listener {
  declare static readonly ins: MartialArtsZhaoshiMgr;

  initData(_records: Record<number, MoveRecord>): void {}

  zhaoshiBaseIds(): readonly number[] {
    return [];
  }

  zhaoshiVo(_baseId: number): { redPoint(): boolean } | undefined {
    return undefined;
  }

  zhaoshiWearBaseIds(_onlyId: number): readonly number[] {
    return [];
  }

  zhaoshiSkillTag2Lv(_onlyId: number): readonly SkillLevels[] {
    return [];
  }

  martialArtsZhaoshiUnlockNum(_onlyId: number): number {
    return 0;
  }

  checkIsShowZhaoshi(_battleType: string): boolean {
    return false;
  }

  checkIsShowZhaoshiFunc(): boolean {
    return false;
  }

  martialArtsZhaoshiRed(_onlyId: number): boolean {
    return false;
  }

  getAttr(): readonly AttrValue[] {
    return [];
  }

  zhaoshiFight(): number {
    return 0;
  }

  clearZhaoshiFight(): void {}

  writeReward(_reward: RewardRecord): void {}

  writeCost(_cost: RewardRecord): void {}

  martialArtsRecover(_onlyIds: readonly number[]): void {}

  updateZhaoShiUpLv(_content: MoveLevels): void {}

  updateZhaoShiUpStage(_content: MoveStages): void {}

  updateZhaoShiUse(_zhaoShiId2MaId: Record<number, number>): void {}

  updateZhaoShiTakeOff(_baseIds: readonly number[]): void {}
}
