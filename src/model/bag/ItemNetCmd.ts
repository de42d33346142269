import { PushNetCmd, SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { ItemModuleIdx } from '#net/protocol/ItemModuleIdx';
import { RewardModel, type RewardRecords } from '../reward/RewardModel';
import type { CostAndReward } from '../reward/RewardRecord';
import { RewardWriteMode } from '../reward/RewardWriteMode';
import { BagMsg } from './BagMsg';
import { ItemFacade } from './ItemFacade';
import type { BoxAmount, ItemAmount, SynthesisAmount } from './records';

/** Sends item requests. Rewards and costs are in their models before a reply is handled here. */
@SingletonM
export class ItemNetCmd extends ItemFacade {
  declare static readonly ins: ItemNetCmd;

  getItems(): void {
    this.netGetItems();
  }

  sellItems(itemIds: readonly number[]): void {
    this.netSellItems(itemIds);
  }

  sellItem(baseId: number, amount: number): void {
    this.netSellItem(baseId, amount);
  }

  /** The promise stays open when the server refuses. */
  resolveRewards(params: ItemAmount | readonly ItemAmount[], show = false): Promise<CostAndReward> {
    return this.fulfilled((onDone) => this.netResolveRewards([params].flat() as ItemAmount[], onDone), show);
  }

  openBox(itemId: number, amount: number): void {
    this.netOpenBox(itemId, amount, showAndCheck);
  }

  boxChoiceReward(itemId: number, choice: Readonly<Record<number, number>>): void {
    const chosen = Object.entries(choice).filter(([, count]) => count > 0);
    if (chosen.length === 0) return;
    this.netBoxChoiceReward(itemId, Object.fromEntries(chosen), showAndCheck);
  }

  synthesis(id: number, amount: number, show = true, onDone: ((id: number) => void) | null = null): void {
    this.netSynthesis(id, amount, (result) => {
      if (show) showRewards(result);
      ModuleMgr.find('BagModule')?.updateModel(BagMsg.PACK_CHANGE);
      onDone?.(id);
    });
  }

  onKeyOpenBox(params: readonly BoxAmount[]): Promise<CostAndReward> {
    return this.fulfilled((onDone) => this.netOnKeyOpenBox(params, onDone), true);
  }

  onKeySynthesis(params: readonly SynthesisAmount[]): Promise<CostAndReward> {
    return this.fulfilled((onDone) => this.netOnKeySynthesis(params, onDone), true);
  }

  @PushNetCmd(ItemModuleIdx.PUSH_COST_ITEMS)
  pushPushCostItems(): void {
    ModuleMgr.find('BagModule')?.checkRedPoint();
  }

  private fulfilled(send: (onDone: (result: CostAndReward) => void) => void, show: boolean): Promise<CostAndReward> {
    return new Promise((resolve) => {
      send((result) => {
        if (show) showRewards(result.rewards);
        resolve(result);
      });
    });
  }
}

function showAndCheck(result: CostAndReward): void {
  showRewards(result);
  ModuleMgr.find('BagModule')?.checkRedPoint();
}

function showRewards(records: RewardRecords | undefined): void {
  RewardModel.ins.writeIn(records, RewardWriteMode.TIPS);
}
