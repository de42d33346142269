import { HOUR_MS } from '#framework/core/durations';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import type { Id } from '#framework/requests/Commands';
import { Deadline } from '#framework/time/Deadline';
import { TimerMgr } from '#framework/time/TimerMgr';
import { InstallationResourceModuleIdx } from '#net/protocol/InstallationResourceModuleIdx';
import { InstallationModule } from './InstallationModule';
import { InstallationResourceMsg } from './InstallationResourceMsg';
import { InstallationResourceNetCmd } from './InstallationResourceNetCmd';
import type { InstallationVoData } from './InstallationVoData';
import type { ResourceInfo, StockRecord, StockRecords } from './records';

declare module '#framework/modules/Modules' {
  interface Modules {
    InstallationResourceModule: InstallationResourceModule;
  }
}

/** Counts of nothing may be left out of the server's record. */
const NOTHING_YET = { rewardTimes: 0, num: 0 };

/** What has gathered in the buildings: the server counts it now and then, and in between it is reckoned. */
@MVCRegister('InstallationResourceModule')
export class InstallationResourceModule extends BaseModule {
  declare static readonly ins: InstallationResourceModule;
  static override readonly moduleId = InstallationResourceModuleIdx.MODULE;

  private readonly stocks = new Map<string, StockRecord>();
  private readonly nextUnit = new Deadline();

  override onInit({ resourcesMap }: ResourceInfo = {}): void {
    this.stocks.clear();
    this.updateResourceInfoVo(resourcesMap);
  }

  /** Only now do all buildings have their data. */
  override onEnterGame(): void {
    this.awaitUnit();
  }

  /** How much can be fetched from the building now. */
  resourceInfoNum(slot: InstallationVoData): number {
    const stock = this.stockOf(slot);
    if (!stock) return 0;
    const since = Math.floor((TimerMgr.time - stock.lastUpdateTime) / unitMsOf(slot));
    const units = Math.max(0, Math.min(since, slot.baseLo.totalTimes - stock.rewardTimes));
    return units * slot.addTotalValue() + stock.num;
  }

  /** Whether the building's stock was last counted more than an hour ago. */
  resourceIsOverHour(slot: InstallationVoData): boolean {
    const stock = this.stockOf(slot);
    return !!stock && TimerMgr.time - stock.lastUpdateTime > HOUR_MS;
  }

  /** Whether nothing is added any more; true also where nothing gathers. */
  resourceInfoIsLimit(slot: InstallationVoData): boolean {
    const stock = this.stockOf(slot);
    if (!stock) return true;
    return (TimerMgr.time - stock.lastUpdateTime) / unitMsOf(slot) + stock.rewardTimes > slot.baseLo.totalTimes;
  }

  /** When the next unit of time ends. */
  nextUnitEndTime(slot: InstallationVoData): number {
    const stock = this.stocks.get(`${slot.onlyId}`);
    if (!stock) return -1;
    const unitMs = unitMsOf(slot);
    return stock.lastUpdateTime + (Math.floor((TimerMgr.time - stock.lastUpdateTime) / unitMs) + 1) * unitMs;
  }

  reqShowResources(): void {
    this.ask(InstallationModule.ins.slots);
  }

  reqShowResource(slot: InstallationVoData): void {
    this.ask([slot]);
  }

  reqGather(ids: readonly Id[]): void {
    InstallationResourceNetCmd.ins.gather(ids);
  }

  updateResourceInfoVo(stocks: Readonly<StockRecords> | null | undefined): void {
    for (const stock of Object.values(stocks ?? []))
      this.stocks.set(`${stock.installId}`, { ...NOTHING_YET, ...stock });
    this.awaitUnit();
    this.updateModel(InstallationResourceMsg.INSTALLATION_RESOURCE);
  }

  private ask(slots: readonly InstallationVoData[]): void {
    const working = slots.filter((slot) => slot.baseLo.isResource && slot.isBuildComplete());
    const ids = working.flatMap(({ onlyId }) => onlyId ?? []);
    if (ids.length > 0) InstallationResourceNetCmd.ins.showResource(ids);
  }

  private stockOf(slot: InstallationVoData): StockRecord | undefined {
    return slot.isBuildComplete() ? this.stocks.get(`${slot.onlyId}`) : undefined;
  }

  /** Signs and red points follow each unit. */
  private awaitUnit(): void {
    const growing = InstallationModule.ins.slots.filter((slot) => !this.resourceInfoIsLimit(slot));
    if (growing.length === 0) {
      this.nextUnit.clear();
      return;
    }
    this.nextUnit.set(Math.min(...growing.map((slot) => this.nextUnitEndTime(slot))), () => {
      this.awaitUnit();
      this.updateModel(InstallationResourceMsg.INSTALLATION_RESOURCE);
    });
  }
}

const unitMsOf = ({ baseLo }: InstallationVoData) => 1000 * baseLo.gatherUnitTimeSecond;
