import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { PlatformInfo } from '#framework/device/PlatformInfo';
import { BaseModule } from '#framework/modules/BaseModule';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { VitalityModuleIdx } from '#net/protocol/VitalityModuleIdx';
import { VitalitySettingLO } from '#tables/item/VitalitySettingLO';
import { OwnedLooks } from '../OwnedLooks';
import { PrivilegeMgr } from '../privilege/PrivilegeMgr';
import { PrivilegeType } from '../privilege/PrivilegeType';
import type { RewardRecord } from '../reward/RewardRecord';
import { RewardType } from '../reward/RewardType';
import type { VitalityRecord } from './records';
import { VitalityNetCmd } from './VitalityNetCmd';
import { VitalityVo } from './VitalityVo';

declare module '#framework/modules/Modules' {
  interface Modules {
    VitalityModule: VitalityModule;
  }
}

type Records = VitalityRecord | readonly VitalityRecord[] | undefined;

/** All kinds of stamina. It announces each point that comes back. */
@MVCRegister('VitalityModule')
export class VitalityModule extends BaseModule {
  declare static readonly ins: VitalityModule;
  static override readonly moduleId = VitalityModuleIdx.MODULE;
  /** Event. Its data is the kind that has got a point, or nothing after a change by the server. */
  static readonly VITALITY_CHANGE = 'VITALITY_CHANGE';

  private readonly kinds = new Map<number, VitalityVo>();
  private readonly deadline = new Deadline();

  get viltalityDict(): ReadonlyMap<number, VitalityVo> {
    OwnedLooks.ins.count++;
    return this.kinds;
  }

  /** The records come as a list, or as a map by their kinds. */
  override onInit(info?: { vitalityInfos?: Readonly<Record<number, VitalityRecord>> }): void {
    if (!info) {
      if (PlatformInfo.isDebug) App.log.log('体力模块数据为空,请联系服务端同学');
      return;
    }
    const records = Object.values(info.vitalityInfos ?? {});
    if (records.length > 0) this.UpdateData(records, false);
    this.UpdateTimer();
  }

  /** Announces changed limits, as privileges raise them. */
  override onEnterGame(): void {
    this.regViewFun(PrivilegeMgr.ins, [PrivilegeMgr.UPDATED, PrivilegeMgr.EXPIRES], this.announce);
  }

  /** Resets the day's counts, and asks the server for the kinds that it refills daily. */
  override onZeroHour(): void {
    this.ResetZero();
    this.updateModel(VitalityModule.VITALITY_CHANGE);
    const daily = [...this.viltalityDict.values()].filter((kind) => kind.config.recoveryInterval <= 0);
    this.askFor(daily.map((kind) => kind.code));
    const free = PrivilegeMgr.get(PrivilegeType.DAILY_SINGLE_FREE)?.getPrivileges() ?? [];
    this.askFor(free.map((privilege) => Number(privilege.target)));
  }

  writeReward(record: RewardRecord): void {
    if (record.type === RewardType.VITALITY.name && record.contents) this.UpdateData(record.contents);
  }

  writeCost(record: RewardRecord): void {
    this.writeReward(record);
  }

  /** Takes new records, which hold the present state and no differences. */
  UpdateData(records: Records, notify = true): void {
    const list = [records ?? []].flat() as VitalityRecord[];
    if (list.length === 0 && PlatformInfo.isDebug) App.log.log('服务端数据不存在');
    for (const record of list) this.keep(record);
    if (notify) this.announce();
  }

  UpdateBuyVitality(content: { vitalityInfoVo: VitalityRecord }): void {
    this.UpdateData(content.vitalityInfoVo);
  }

  GetVitality(id: number): VitalityVo | undefined {
    return this.viltalityDict.get(id);
  }

  /** The player's present points of this kind. */
  GetValue(id: number): number {
    return this.GetVitality(id)?.Value ?? 0;
  }

  ResetZero(): void {
    for (const { Vo } of this.viltalityDict.values()) {
      Vo.dailyBuyTimes = 0;
      Vo.dailyRecoverTimes = 0;
    }
  }

  private announce(): void {
    this.UpdateTimer();
    this.updateModel(VitalityModule.VITALITY_CHANGE);
  }

  private keep(record: VitalityRecord): void {
    if (!VitalitySettingLO.has(record.id)) {
      if (PlatformInfo.isDebug) App.log.log(`体力表${record.id}不存在`);
      return;
    }
    const kind = this.kinds.get(record.id);
    if (kind) kind.Update(record);
    else this.kinds.set(record.id, new VitalityVo(record));
  }

  /** Sets the timer for the next point of any kind. */
  private UpdateTimer(): void {
    this.deadline.clear();
    let next: VitalityVo | undefined;
    let least = Number.POSITIVE_INFINITY;
    for (const kind of this.viltalityDict.values()) {
      const { coolTime } = kind;
      if (coolTime <= 0 || coolTime >= least) continue;
      next = kind;
      least = coolTime;
    }
    if (!next) return;
    const { code } = next;
    this.deadline.set(TimerMgr.time + least, () => this.NotifyVitality(code));
  }

  private NotifyVitality(code: number): void {
    this.UpdateTimer();
    this.updateModel(VitalityModule.VITALITY_CHANGE, code);
  }

  private askFor(ids: readonly number[]): void {
    if (ids.length > 0) VitalityNetCmd.ins.getVitalityInfo(ids);
  }
}
