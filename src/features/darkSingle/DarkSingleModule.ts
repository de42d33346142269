import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { DarkSingleModuleIdx } from '#net/protocol/DarkSingleModuleIdx';
import { DarkSingleConfigLO } from '#tables/darkSingle/DarkSingleConfigLO';
import { DarkSingleConfigValueLO } from '#tables/darkSingle/DarkSingleConfigValueLO';
import { DarkSingleItemConfigLO } from '#tables/darkSingle/DarkSingleItemConfigLO';
import { DarkSingleMultiConfigLO } from '#tables/darkSingle/DarkSingleMultiConfigLO';
import { DarkSingleDropMgr } from './DarkSingleDropMgr';
import { DarkSingleItemVo } from './DarkSingleItemVo';
import { DarkSingleMsg } from './DarkSingleMsg';
import { DarkSingleNetCmd } from './DarkSingleNetCmd';
import { DarkSingleSlotVo } from './DarkSingleSlotVo';
import { DarkSingleStageVo } from './DarkSingleStageVo';
import type { DarkSingleInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    DarkSingleModule: DarkSingleModule;
  }
}

/** How far the player has come in the dark dungeon. It is empty until the function is open and the server has answered. */
@MVCRegister('DarkSingleModule')
export class DarkSingleModule extends BaseModule {
  declare static readonly ins: DarkSingleModule;
  static override readonly moduleId = DarkSingleModuleIdx.MODULE;

  info: DarkSingleInfo | undefined;
  private swordList: readonly DarkSingleStageVo[] = [];
  private slotList: readonly DarkSingleSlotVo[] = [];
  private itemList: readonly DarkSingleItemVo[] = [];

  override onInit(info?: DarkSingleInfo): void {
    if (!info) return;
    this.info = info;
    this.swordList = DarkSingleConfigLO.getAll()
      .map((row) => new DarkSingleStageVo(row))
      .sort((a, b) => a.id - b.id);
    this.slotList = DarkSingleMultiConfigLO.getAll().map((row) => new DarkSingleSlotVo(row));
    this.itemList = DarkSingleItemConfigLO.getAll().map((row) => new DarkSingleItemVo(row));
    DarkSingleDropMgr.ins.fillSlots();
    this.updateModel(DarkSingleMsg.INFO_UPDATE);
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.DARK_SINGLE, this, this.fetch);
  }

  /** The daily reward waits again. */
  override onZeroHour(): void {
    if (!this.info) return;
    this.info.drawDaily = false;
    this.fetch();
  }

  /** The highest stage that is cleared. */
  get challengeId(): number {
    return this.info?.singleId ?? 0;
  }

  /** The stage to be cleared next; the last one when all are. */
  get frontier(): DarkSingleStageVo | undefined {
    return this.swordList.find((stage) => !stage.isChallenge) ?? this.swordList.at(-1);
  }

  /** Stages below it can't be chosen any more. */
  get lowestStageId(): number {
    const limit = DarkSingleConfigValueLO.DARK_SINGLE_LIMIT;
    return limit > 0 ? Math.max(1, (this.frontier?.id ?? 1) - limit) : 1;
  }

  getAllSword(): readonly DarkSingleStageVo[] {
    return this.swordList;
  }

  getSlotList(): readonly DarkSingleSlotVo[] {
    return this.slotList;
  }

  getItemList(): readonly DarkSingleItemVo[] {
    return this.itemList;
  }

  getItem(id: number | undefined): DarkSingleItemVo | undefined {
    return this.itemList.find((item) => item.id === id);
  }

  /** Claims the reward of the day, unless the player has it. */
  checkReceiveDailyReward(): void {
    if (this.info && !this.info.drawDaily) DarkSingleNetCmd.ins.dailyDraw();
  }

  onDrawDailyReward(): void {
    if (this.info) this.info.drawDaily = true;
  }

  onChallengeEnd(isWin: boolean, stageId: number): void {
    if (isWin && this.info && this.challengeId < stageId) this.info.singleId = stageId;
    this.updateModel(DarkSingleMsg.CHALLENGE_END);
  }

  private fetch(): void {
    DarkSingleNetCmd.ins.info();
  }
}
