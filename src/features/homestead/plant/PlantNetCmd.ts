import { OrderModule } from '#features/payment/OrderModule';
import { App } from '#framework/App';
import { PushNetCmd, SingletonM } from '#framework/decorators';
import { GuideMgr } from '#main/guides/GuideMgr';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { PlantModuleIdx as Idx } from '#net/protocol/PlantModuleIdx';
import { PlantValueConfigLO } from '#tables/home/PlantValueConfigLO';
import { PlantFacade } from './PlantFacade';
import { PlantModule } from './PlantModule';
import type { PlantOrderInfo } from './records';

@SingletonM
export class PlantNetCmd extends PlantFacade {
  declare static readonly ins: PlantNetCmd;

  /** Seed ids by the soil. False after a refusal. */
  async sow(seeds: Record<number, number>): Promise<boolean> {
    const sown = await this.netSow.ask(seeds);
    if (!sown) return false;
    PlantModule.ins.onSow(sown.content.plantFarmlandInfos);
    App.tips.toast('种植成功');
    return true;
  }

  /** The fruits are in the model, and the caller lets them fly. Nothing after a refusal. */
  async harvest(indexes: readonly number[]): Promise<readonly RewardRecord[] | undefined> {
    const harvested = await this.netHarvest.ask([...indexes]);
    if (harvested) PlantModule.ins.onHarvest(indexes);
    GuideMgr.ins.delayUpDis();
    return harvested?.content.rewardResults;
  }

  useItemToSpeedUp(index: number, itemId: number, num: number, onDone?: () => void): void {
    this.netUseItem(index, itemId, num, ({ plantFarmlandInfoVo }) => {
      PlantModule.ins.onSpedUp(plantFarmlandInfoVo);
      onDone?.();
    });
  }

  refreshOrder(): void {
    this.netRefreshOrder((orders) => PlantModule.ins.onRefreshOrder(orders ?? []));
  }

  getOrderInfo(): void {
    this.netOrderInfo((orders) => PlantModule.ins.onRefreshOrder(orders ?? []));
  }

  commitOrder({ orderId, finish }: PlantOrderInfo): void {
    if (finish) return;
    this.netCommitOrder(orderId, ({ rewardResults }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      PlantModule.ins.onCommitOrder(orderId);
    });
  }

  orderPrivilege(): void {
    if (!OrderModule.ins.mayOrder()) return;
    this.netPrivilege((order) => OrderModule.ins.createOrderHandler(order, PlantValueConfigLO.PRIVILEGE_CHARGE_ID));
  }

  @PushNetCmd(Idx.PushFinishCharge)
  pushPushFinishCharge(rewards: RewardRecord[]): void {
    RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
    PlantModule.ins.onPushFinishCharge();
  }
}
