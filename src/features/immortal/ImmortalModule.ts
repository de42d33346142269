import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointId } from '#framework/redPoints/RedPointId';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import type { Id } from '#framework/requests/Commands';
import { UiId } from '#framework/UiId';
import { TaskModule } from '#main/tasks/TaskModule';
import { TaskMsg } from '#main/tasks/TaskMsg';
import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { followLevel } from '#model/followLevel';
import { followOwned } from '#model/followOwned';
import type { PrivilegeGrant } from '#model/privilege/Privilege';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import { ImmortalModuleIdx as Idx } from '#net/protocol/ImmortalModuleIdx';
import { ImmortalBaseConfigLO } from '#tables/immortal/ImmortalBaseConfigLO';
import { ImmortalMsg } from './ImmortalMsg';
import { ImmortalVoData } from './ImmortalVoData';
import type { BattleMap, ImmortalLoginInfo, ImmortalRecord } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    ImmortalModule: ImmortalModule;
  }
}

const TEN_GIFTS_KEY = 'IMMORTAL_TEN_SEND_GIFT_11';

/** The immortals: all that there are, the favour of those who were invited, and who stands in which battle slot. */
@MVCRegister('ImmortalModule')
export class ImmortalModule extends BaseModule {
  declare static readonly ins: ImmortalModule;
  static override readonly moduleId = Idx.MODULE;

  private _loginInfo: ImmortalLoginInfo = { immortals: {} };
  private _immortalMap = new Map<number, ImmortalVoData>();
  private _attrs: AttrValue[] | undefined;
  private _vos: ImmortalVoData[] | undefined;

  override onInit(info?: ImmortalLoginInfo): void {
    this._loginInfo = { ...info, immortals: info?.immortals ?? {} };
    this._immortalMap = new Map(
      ImmortalBaseConfigLO.getAll().map((lo) => [lo.id, ImmortalVoData.create(lo, this.immortalInfo(lo.id))]),
    );
    this._attrs = this._vos = undefined;
    this.updateModel(ImmortalMsg.IMMORTA_MODULE_INFO);
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.IMMORTAL, this, this.onOpened);
    this.regViewFun(this, ImmortalMsg.IMMORTA_MODULE_INFO, this.totalRedPoint);
    this.regViewFun(TaskModule.ins, TaskMsg.TASK_REFENCE, this.totalRedPoint);
    followLevel(this, this.totalRedPoint);
    followOwned(this, this.totalRedPoint);
  }

  getImmortalById(id: Id | undefined): ImmortalVoData | undefined {
    return this._immortalMap.get(Number(id));
  }

  immortalInfo(id: number): ImmortalRecord | undefined {
    return this._loginInfo.immortals[id];
  }

  get battleMap(): Readonly<BattleMap> {
    return this._loginInfo.battleMap ?? {};
  }

  isBattleImmortal(id: number): boolean {
    return Object.values(this.battleMap).includes(id);
  }

  /** All, deployed ones first. Only an unlock or a deployment changes the order, so cards stay where they were. */
  get immortalVos(): readonly ImmortalVoData[] {
    const weight = ({ lo, isUnlock, isCanUnlock }: ImmortalVoData) =>
      (this.isBattleImmortal(lo.id) ? 1_000_000 : 0) + (isUnlock ? 1000 : 0) + (isCanUnlock ? 100 : 0) + lo.quality;
    this._vos ??= [...this._immortalMap.values()].sort((a, b) => weight(b) - weight(a));
    return this._vos;
  }

  /** The unlocked immortals, the best first. */
  get hasImmortalVos(): ImmortalVoData[] {
    const weight = ({ lo, level }: ImmortalVoData) => lo.quality * 1000 + level;
    return [...this._immortalMap.values()].filter((vo) => vo.isUnlock).sort((a, b) => weight(b) - weight(a));
  }

  /** No attributes while the function is closed. */
  getAttr(): readonly AttrValue[] | undefined {
    if (!ConditionMgr.checkConditionByUiId(UiId.IMMORTAL)) return undefined;
    this._attrs ??= this.immortalVos.flatMap((vo) => vo.totalAttr);
    return this._attrs;
  }

  getPrivileges(): PrivilegeGrant[] {
    const ids = [...this._immortalMap.values()].flatMap((vo) => vo.curLevelToBuffLo?.privilegedIds ?? []);
    return ids.map((id) => ({ id, endTime: -1 }));
  }

  updatePrivileges(): void {
    PrivilegeMgr.update(this);
  }

  get isChooseTenSendGift(): boolean {
    return !!ClientDataModule.ins.getValue(TEN_GIFTS_KEY);
  }

  changeTenSendGiftState(): void {
    ClientDataModule.ins.setValue(TEN_GIFTS_KEY, !this.isChooseTenSendGift);
    this.totalRedPoint();
  }

  totalRedPoint(): void {
    const isOn = ConditionMgr.checkConditionByUiId(UiId.IMMORTAL) && this.immortalVos.some((vo) => vo.redPoint);
    RedPointMgr.ins.updateRedPoint(RedPointId.IMMORTAL, isOn);
  }

  updateLoginlInfo(info: ImmortalLoginInfo): void {
    this._loginInfo = { ...info, immortals: info.immortals ?? {} };
    this.announce();
  }

  updateUnlockInfo({ info }: { info: ImmortalRecord }): void {
    const vo = this.enter(info);
    vo?.setVo(info);
    if (vo?.curLevelToBuffLo) this.updatePrivileges();
    this._vos = undefined;
    this.announce();
  }

  /** `onDone` runs before any view hears of the change. */
  updateGivingGift({ immortalInfo }: { immortalInfo: ImmortalRecord }, onDone?: () => void): void {
    const vo = this.enter(immortalInfo);
    vo?.updateVo(immortalInfo.level, immortalInfo.exp);
    if (vo?.curLevelToBuffLo) this.updatePrivileges();
    this.announce();
    onDone?.();
  }

  updateDrawLevelReward(immortalId: number, levels: readonly number[]): void {
    this.getImmortalById(immortalId)?.updateLevelRew(levels);
    this.announce();
  }

  updateBattle(battleMap: BattleMap): void {
    this._loginInfo.battleMap = battleMap;
    this._vos = undefined;
    this.updateModel(ImmortalMsg.IMMORTA_MODULE_INFO);
  }

  private onOpened(): void {
    AttributeMgr.ins.check(AttrSourceType.IMMORTAL, false);
    this.totalRedPoint();
  }

  private enter(record: ImmortalRecord): ImmortalVoData | undefined {
    this._loginInfo.immortals[record.configId] = record;
    return this.getImmortalById(record.configId);
  }

  private announce(): void {
    this._attrs = undefined;
    AttributeMgr.ins.check(AttrSourceType.IMMORTAL, true);
    this.updateModel(ImmortalMsg.IMMORTA_MODULE_INFO);
  }
}
