import { App } from '#framework/App';
import { DAY_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { isSameId } from '#framework/isSameId';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { counted } from '#framework/tally';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { UiId } from '#framework/UiId';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { isFunctionOpen } from '#model/isFunctionOpen';
import type { PrivilegeGrant } from '#model/privilege/Privilege';
import { PrivilegeMgr } from '#model/privilege/PrivilegeMgr';
import type { RewardKeeper } from '#model/reward/KeptRewardParser';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { PlantModuleIdx } from '#net/protocol/PlantModuleIdx';
import { PlantLevelConfigLO } from '#tables/home/PlantLevelConfigLO';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { InstallationModule } from '../buildings/InstallationModule';
import { InstallationMsg } from '../buildings/InstallationMsg';
import { InstallationType } from '../buildings/InstallationType';
import type { InstallationVoData } from '../buildings/InstallationVoData';
import { PlantMsg } from './PlantMsg';
import { PlantNetCmd } from './PlantNetCmd';
import { type PlantSoilState, PlantSoilVoData } from './PlantSoilVoData';
import type { PlantFarmlandInfo, PlantLoginInfo, PlantOrderInfo } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    PlantModule: PlantModule;
  }
}

/** The field ("灵田"): its soils, the fruits that it has borne, and who asks for them. */
@MVCRegister('PlantModule')
export class PlantModule extends BaseModule implements RewardKeeper {
  declare static readonly ins: PlantModule;
  static override readonly moduleId = PlantModuleIdx.MODULE;

  /** All soils that any level of the field's house opens. */
  soils: readonly PlantSoilVoData[] = [];
  private fruits: Record<number, number> = {};
  private orders: PlantOrderInfo[] = [];
  private privilegeEnd = 0;
  private hasHouse = false;
  private readonly nextStage = new Deadline();

  override onInit({
    fruitMap,
    farmlandInfoList = [],
    orderInfoList = [],
    privilegeTime = 0,
  }: PlantLoginInfo = {}): void {
    this.fruits = { ...fruitMap };
    this.privilegeEnd = privilegeTime;
    if (this.soils.length === 0) {
      const count = Math.max(0, ...PlantLevelConfigLO.getAll().map(({ unlockNum }) => unlockNum));
      this.soils = Array.from({ length: count }, (_, at) => new PlantSoilVoData(at + 1));
    }
    for (const soil of this.soils) soil.update(farmlandInfoList.find(({ index }) => index === soil.index));
    this.awaitStage();
    this.onRefreshOrder(orderInfoList);
    this.updateModel(PlantMsg.FRUIT_CHANGE);
    this.updateModel(PlantMsg.GROWING);
  }

  override onEnterGame(): void {
    ConditionMgr.regViewFunByUiSettingId(UiId.PLANT, this, this.refreshOrders);
    this.hasHouse = this.isHouseOrdered;
    this.regViewFun(InstallationModule.ins, InstallationMsg.INSTALLATION_UPDATE_LEVEL, this.awaitHouse);
  }

  override onZeroHour(): void {
    this.refreshOrders();
  }

  /** The field's house. */
  getBuild(): InstallationVoData | undefined {
    return InstallationModule.ins.firstOfType(InstallationType.PLANT);
  }

  getSoil(index: number): PlantSoilVoData | undefined {
    return this.soils[index - 1];
  }

  soilsIn(state: PlantSoilState): PlantSoilVoData[] {
    return this.soils.filter((soil) => soil.getState() === state);
  }

  /** The visitors, with those first who still wait. */
  getOrders(): PlantOrderInfo[] {
    return [...this.orders].sort((a, b) => Number(!b.finish) - Number(!a.finish));
  }

  getFruitNum(seedId: number): number {
    return this.fruits[seedId] ?? 0;
  }

  getPrivileges(): PrivilegeGrant[] {
    const { privilegeEnd: endTime } = this;
    return endTime > TimerMgr.time ? [{ id: PlantValueConfigLO.PRIVILEGE_ID, endTime }] : [];
  }

  writeReward({ code, amount }: RewardRecord): void {
    this.fruits = counted(this.fruits, code, amount);
    this.updateModel(PlantMsg.FRUIT_CHANGE);
  }

  writeCost({ code, amount }: RewardRecord): void {
    this.writeReward({ type: '', code, amount: -amount });
  }

  onSow(records: readonly PlantFarmlandInfo[]): void {
    for (const { index } of records) if (this.getSoil(index)?.getSeed()) App.log.warn(`为什么要重复播种!!!!! ${index}`);
    this.updateSoils(records);
    this.updateModel(PlantMsg.SOW);
  }

  onHarvest(indexes: readonly number[]): void {
    for (const index of indexes) {
      const soil = this.getSoil(index);
      if (!soil?.getSeed()) App.log.warn('没有种植,不能收获');
      soil?.update(undefined);
    }
    this.awaitStage();
    this.updateModel(PlantMsg.HARVEST);
  }

  onSpedUp(record: PlantFarmlandInfo): void {
    this.updateSoils([record]);
    this.updateModel(PlantMsg.GROWING);
  }

  onRefreshOrder(orders: readonly PlantOrderInfo[]): void {
    this.orders = [...orders];
    this.updateModel(PlantMsg.REFRESH_ORDER);
  }

  onCommitOrder(orderId: Id): void {
    this.orders = this.orders.map((order) => (isSameId(order.orderId, orderId) ? { ...order, finish: true } : order));
    this.updateModel(PlantMsg.COMMIT_ORDER);
  }

  /** The privilege begins anew, without the time that was left. More visitors come at once. */
  onPushFinishCharge(): void {
    this.privilegeEnd = TimerMgr.time + PlantValueConfigLO.PRIVILEGE_DAYS * DAY_MS;
    PrivilegeMgr.update(this);
    this.updateModel(PlantMsg.BUY_PRIVILEGE);
    PlantNetCmd.ins.getOrderInfo();
  }

  private get isHouseOrdered(): boolean {
    return !!this.getBuild()?.isUnlock();
  }

  /** The first visitors come when there is a field. */
  private awaitHouse(): void {
    if (this.hasHouse || !this.isHouseOrdered) return;
    this.hasHouse = true;
    PlantNetCmd.ins.getOrderInfo();
  }

  private refreshOrders(): void {
    if (isFunctionOpen(UiId.PLANT)) PlantNetCmd.ins.refreshOrder();
  }

  private updateSoils(records: readonly PlantFarmlandInfo[]): void {
    for (const record of records) this.getSoil(record.index)?.update(record);
    this.awaitStage();
  }

  private awaitStage(): void {
    const next = Math.min(...this.soils.map(({ nextStageTime = Number.POSITIVE_INFINITY }) => nextStageTime));
    if (!Number.isFinite(next)) {
      this.nextStage.clear();
      return;
    }
    this.nextStage.set(next, () => {
      this.awaitStage();
      this.updateModel(PlantMsg.GROWING);
    });
  }
}
