import { App } from '#framework/App';
import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RedPointMgr } from '#framework/redPoints/RedPointMgr';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import { MallModuleIdx } from '#net/protocol/MallModuleIdx';
import { GoodsSettingLO } from '#tables/shop/GoodsSettingLO';
import { MallSettingLO } from '#tables/shop/MallSettingLO';
import { ifStillHere } from '#ui/layers/ifStillHere';
import { ensureRecord, findRecord } from './goodsRecords';
import { MallHelper } from './MallHelper';
import { MallMsg } from './MallMsg';
import { MallNetCmd, type OnBought } from './MallNetCmd';
import type { Goods, GoodsRecord, MallLog, Purchase, PurchasePush, Refresh } from './records';
import { CommonBuyWin } from './view/CommonBuyWin';

declare module '#framework/modules/Modules' {
  interface Modules {
    MallModule: MallModule;
  }
}

const LEFT_WITHOUT_LIMIT = 99;

/** What the player has bought in each mall. Until a mall's log is here, its goods count as never bought. */
@MVCRegister('MallModule')
export class MallModule extends BaseModule {
  declare static readonly ins: MallModule;
  static override readonly moduleId = MallModuleIdx.MODULE;

  private logs: Record<string, MallLog> = {};
  private readonly unlockedCounts = new Map<string, number>();

  override onInit(logs?: Record<string, MallLog>): void {
    this.logs = logs ?? {};
    // A mall may have stayed open through a reconnection.
    this.updateModel(MallMsg.MALL_CHANGE);
  }

  override onZeroHour(): void {
    this.logs = {};
    this.updateModel(MallMsg.MALL_ZERO_UPDATE);
  }

  GetMallLogByMallId(mallId: string): MallLog | undefined {
    return this.logs[mallId];
  }

  GetMallRecordByLo(goods: Goods | undefined): GoodsRecord | undefined {
    return goods && findRecord(this.logs[goods.mallId]?.buyLog, goods.id);
  }

  boughtCount(goods: Goods): number {
    return this.GetMallRecordByLo(goods)?.count ?? 0;
  }

  /** Purchases left, for showing: only this knows `vipLimit`. It can be below 0. */
  GetCanBuyTime(goods: Goods): number {
    const { limit, vipLimit } = goods;
    const allowed = limit > 0 ? limit : (vipLimit?.[PlayerModule.ins.vo.vip] ?? vipLimit?.at(-1));
    return allowed === undefined ? LEFT_WITHOUT_LIMIT : allowed - this.boughtCount(goods);
  }

  /** Whether the goods can be bought: they are neither sold out nor locked. */
  checkBuy(goods: Goods | undefined, showTips = true): goods is Goods {
    return (
      !!goods &&
      MallHelper.ins.checkLimit(goods, showTips) &&
      ConditionMgr.checkExpressCondition(goods.condition, showTips)
    );
  }

  /** Lets the player choose a count, also when they can't pay for one. */
  buyHandler(goods: Goods | undefined, onBought?: OnBought | null): void {
    if (!this.checkBuy(goods)) return;
    const { id, costs, rewards, limit } = goods;
    if (!costs?.length) {
      MallNetCmd.ins.buyExchange(id, 1, onBought);
      return;
    }
    const buy = (count: number) => {
      if (costs.isEnough(true, count)) MallNetCmd.ins.buyExchange(id, count, onBought);
    };
    const most = limit > 0 ? MallHelper.ins.remainCount(goods) : -1;
    CommonBuyWin.openUI(rewards?.item1st?.parser, costs.item1st?.parser, buy, most);
  }

  /** A purchase from anywhere: how many of a limited goods are left is known once the log of its mall has come. */
  async commonOpenById(goodsId: number | string): Promise<void> {
    const goods = GoodsSettingLO.get(goodsId);
    if (!goods) {
      App.log.log(`goodsId=${goodsId}不存在`);
      return;
    }
    const open = ifStillHere(() => this.buyHandler(goods));
    if (goods.limit > 0 && !this.logs[goods.mallId]) await MallNetCmd.ins.getMallLogPromise(goods.mallId);
    open();
  }

  reqBuyLog(mallId: string): void {
    MallNetCmd.ins.getMallLog(mallId);
  }

  UpdateMallLog(mallId: string, log: MallLog): void {
    this.logs[mallId] = log;
    this.updateModel(MallMsg.MALL_CHANGE);
    this.updateModel(MallMsg.MALL_LOG_CHANGE);
  }

  UpdateRefresh({ mallRecord }: Refresh, mallId: string): void {
    const log = this.logs[mallId];
    if (!log) return;
    log.buyLog = mallRecord;
    this.updateModel(MallMsg.MALL_CHANGE);
    this.updateModel(MallMsg.MALL_REFRESH);
  }

  UpdateBuyGoods({ totalBuy, mallRecord }: Purchase, goodsId: number): void {
    const goods = GoodsSettingLO.get(goodsId);
    if (!goods) {
      App.log.log(`GoodsSettingLO配置表${goodsId}不存在`);
      return;
    }
    const log = this.logs[goods.mallId];
    if (!log) {
      // Bought where the mall itself wasn't seen: the next purchase has to know what is left.
      this.reqBuyLog(goods.mallId);
      return;
    }
    log.buyLog ??= {};
    ensureRecord(log.buyLog, goodsId).count = totalBuy;
    if (mallRecord) log.buyLog.records = mallRecord.records;
    if (log.addition && 'playerBuyTime' in log.addition) {
      log.addition.playerBuyTime = { ...log.addition.playerBuyTime, [goodsId]: totalBuy };
    }
    this.updateModel(MallMsg.MALL_CHANGE);
  }

  PushBuy({ mallId, goodsId, amount }: PurchasePush): void {
    const buyLog = this.logs[mallId]?.buyLog;
    if (!buyLog) return;
    ensureRecord(buyLog, goodsId).count += amount;
    this.updateModel(MallMsg.MALL_CHANGE);
  }

  GetMallIsOpen(mallId: string): boolean {
    const mall = MallSettingLO.get(mallId);
    return !!mall && ConditionMgr.checkCondition(mall.lockKey);
  }

  /** `isStored`: the number as it was last counted. */
  GetUnlockShopCount(mallId: string, isStored = false): number {
    if (isStored) return this.unlockedCounts.get(mallId) ?? 0;
    if (!this.GetMallIsOpen(mallId)) return 0;
    return MallHelper.ins
      .shopArr('ALL', mallId)
      .filter(({ condition }) => ConditionMgr.checkExpressCondition(condition)).length;
  }

  CalculateUnlockShopList(mallId: string): number {
    const count = this.GetUnlockShopCount(mallId);
    this.unlockedCounts.set(mallId, count);
    return count;
  }

  /** Lights the point when more goods are unlocked than at the last count. Showing the mall puts it out. */
  UpdateRedPoint(mallId: string, redPointId: string): void {
    const before = this.GetUnlockShopCount(mallId, true);
    if (this.CalculateUnlockShopList(mallId) > before) RedPointMgr.ins.updateRedPoint(redPointId, true);
  }
}
