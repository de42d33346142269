import { PushNetCmd, SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { InstallationResourceModuleIdx as Idx } from '#net/protocol/InstallationResourceModuleIdx';
import { InstallationModule } from './InstallationModule';
import { InstallationResourceFacade } from './InstallationResourceFacade';
import { InstallationResourceModule } from './InstallationResourceModule';
import type { StockRecords } from './records';
import { shownMap } from './shownMap';

@SingletonM
export class InstallationResourceNetCmd extends InstallationResourceFacade {
  declare static readonly ins: InstallationResourceNetCmd;

  gather(ids: readonly Id[]): void {
    this.netGather([...ids], ({ results, rewardResults = [] }) => {
      InstallationResourceModule.ins.updateResourceInfoVo(results);
      const slot = InstallationModule.ins.getVoData(ids[0]);
      if (slot) shownMap()?.drawReward(slot, rewardResults);
    });
  }

  showResource(ids: readonly Id[]): void {
    this.netShowResource([...ids], (stocks) => InstallationResourceModule.ins.updateResourceInfoVo(stocks));
  }

  @PushNetCmd(Idx.PUSH_REFRESH_RESOURCE)
  pushPushRefreshResource(stocks: StockRecords | null): void {
    InstallationResourceModule.ins.updateResourceInfoVo(stocks);
  }

  /** Does nothing, as this push changes nothing that is shown. */
  @PushNetCmd(Idx.PUSH_COST_TO_ADD_RESOURCE)
  pushPushCostToAddResource(): void {}
}
