import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { UiId } from '#framework/UiId';
import { type ClaimState, claimStateOf } from '#model/claim/ClaimState';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { keepRedPoints } from '#model/keepRedPoints';
import { LoopSignModuleIdx } from '#net/protocol/LoopSignModuleIdx';
import type { TableRow } from '#tables/core/TableRow';
import { ConditionSettingLO } from '#tables/main/ConditionSettingLO';
import { LoopSignConfigLO } from '#tables/sign/LoopSignConfigLO';
import { LoopSignValueConfigLO } from '#tables/sign/LoopSignValueConfigLO';
import { greetedKey } from '../greetedKey';
import { LoopSignMsg } from './LoopSignMsg';
import { LoopSignNetCmd } from './LoopSignNetCmd';
import type { LoopSignInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    LoopSignModule: LoopSignModule;
  }
}

type LoopSignRow = TableRow<typeof LoopSignConfigLO>;

const DAYS = 7;

/** Seven days that begin again on the day after the last of them was drawn. Every day signs itself. */
@MVCRegister('LoopSignModule')
export class LoopSignModule extends BaseModule {
  declare static readonly ins: LoopSignModule;
  static override readonly moduleId = LoopSignModuleIdx.MODULE;

  info: LoopSignInfo | undefined;

  override onInit(info?: LoopSignInfo): void {
    this.info = info;
  }

  override onEnterGame(): void {
    keepRedPoints(UiId.LOOP_SIGN, [this], { [UiId.LOOP_SIGN]: () => this.isOpen() && this.isCanDraw() });
  }

  override onZeroHour(): void {
    const { info } = this;
    if (!info) return;
    const isOver = this.drawTimes >= DAYS;
    this.info = isOver
      ? { signTimes: 1, drawTimes: 0, period: (info.period ?? 0) + 1 }
      : { ...info, signTimes: this.signTimes + 1 };
    this.updateModel(LoopSignMsg.ZERO_UPDATE);
  }

  get signTimes(): number {
    return this.info?.signTimes ?? 0;
  }

  get drawTimes(): number {
    return this.info?.drawTimes ?? 0;
  }

  isOpen(): boolean {
    const conditionId = LoopSignValueConfigLO.get('CONDITION_ID')?.content ?? '';
    return ConditionSettingLO.has(conditionId) && ConditionMgr.checkCondition(conditionId);
  }

  getState(day: number): ClaimState {
    const isSigned = this.signTimes >= day;
    return claimStateOf(isSigned, isSigned && this.drawTimes >= day);
  }

  /** The seven rows of the last period that has begun, or of the first; nothing when the table hasn't seven. */
  getLosByPeriod(): readonly LoopSignRow[] | undefined {
    if (!this.info) return undefined;
    const { period } = this.info;
    const all = LoopSignConfigLO.getAll();
    const sample = all.filter((row) => row.period <= period).at(-1) ?? all[0];
    const rows = all.filter((row) => row.period === sample?.period);
    if (rows.length === DAYS) return rows;
    App.log.log(`配置出问题，请仔细检查${period}周期的表`);
    return undefined;
  }

  isCanDraw(): boolean {
    return !!this.getLosByPeriod() && this.drawTimes < Math.min(this.signTimes, DAYS);
  }

  drawReward(): void {
    if (this.isOpen()) LoopSignNetCmd.ins.drawSignReward();
    else App.tips.toast('不能领取');
  }

  drawRewardsHandler(): void {
    if (this.info) this.info.drawTimes = this.signTimes;
    this.updateModel(LoopSignMsg.SIGN);
  }

  /** Its window has not been shown today. */
  checkLoginOpen(): boolean {
    return !ClientDataModule.ins.getDayValue(greetedKey(UiId.LOOP_SIGN));
  }

  UpdateLoginState(): void {
    if (this.checkLoginOpen()) ClientDataModule.ins.setDayValue(greetedKey(UiId.LOOP_SIGN), true);
  }
}
