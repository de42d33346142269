import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RequestLock } from '#framework/requests/RequestLock';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { MallModuleIdx as Idx } from '#net/protocol/MallModuleIdx';
import { MallFacade } from './MallFacade';
import { MallModule } from './MallModule';
import { MallMsg } from './MallMsg';
import type { MallLog, PurchasePush } from './records';
import { CommonBuyWin } from './view/CommonBuyWin';

/** A caller that passes this function shows the rewards itself. */
export type OnBought = (goodsId: number, count: number, rewards: RewardRecord[]) => void;

interface LogRequest {
  lock: RequestLock;
  waiting: ((log: MallLog) => void)[];
}

/** Logs, purchases and refreshes. Only a reply with code 0 reaches the model. */
@SingletonM
export class MallNetCmd extends MallFacade {
  declare static readonly ins: MallNetCmd;

  private readonly logRequests = new Map<string, LogRequest>();

  get isBuying(): boolean {
    return this.buyLock.isLocked;
  }

  /** A second call while the mall's log is on its way shares that reply. */
  getMallLog(mallId: string): void {
    const { lock, waiting } = this.logRequestOf(mallId);
    const unlock = lock.take();
    if (!unlock) return;
    const settle = () => {
      unlock();
      return waiting.splice(0);
    };
    this.netGetLog(
      mallId,
      (content) => {
        const served = settle();
        // Even an empty log must be stored, or the views would ask for ever.
        const log = content ?? {};
        MallModule.ins.UpdateMallLog(mallId, log);
        for (const resolve of served) resolve(log);
      },
      settle,
    );
  }

  /** After a refusal it never settles. */
  getMallLogPromise(mallId: string): Promise<MallLog> {
    return new Promise((resolve) => {
      this.logRequestOf(mallId).waiting.push(resolve);
      this.getMallLog(mallId);
    });
  }

  buyExchange(goodsId: number, count: number, onBought?: OnBought | null): void {
    const closeOffer = App.gui.getUI(CommonBuyWin)?.closer();
    this.netBuyItem(goodsId, count, null, (purchase) => {
      if (!onBought) RewardModel.ins.writeIn(purchase.rewards, RewardWriteMode.TIPS);
      MallModule.ins.UpdateBuyGoods(purchase, goodsId);
      MallModule.ins.updateModel(MallMsg.BUY_MALL, goodsId);
      closeOffer?.();
      onBought?.(goodsId, count, purchase.rewards);
    });
  }

  refresh(mallId: string): void {
    this.netRefresh(mallId, (refreshed) => {
      RewardModel.ins.writeIn(refreshed.costs);
      App.tips.toast('刷新成功');
      MallModule.ins.UpdateRefresh(refreshed, mallId);
    });
  }

  @PushNetCmd(Idx.BUY_PUSH)
  pushPushBuy(push: PurchasePush): void {
    MallModule.ins.PushBuy(push);
  }

  private logRequestOf(mallId: string): LogRequest {
    const request = this.logRequests.get(mallId) ?? { lock: new RequestLock(), waiting: [] };
    this.logRequests.set(mallId, request);
    return request;
  }
}
