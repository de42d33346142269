import { PushNetCmd, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { FurnaceModuleIdx as Idx } from '#net/protocol/FurnaceModuleIdx';
import { FurnaceFacade } from './FurnaceFacade';
import { FurnaceModule } from './FurnaceModule';
import type { SmeltRecord } from './records';

@SingletonM
export class FurnaceNetCmd extends FurnaceFacade {
  declare static readonly ins: FurnaceNetCmd;

  activate(elixirId: number): void {
    this.netActivate(elixirId, () => FurnaceModule.ins.updateActivate(elixirId));
  }

  smelt(elixirId: number, amount: number): void {
    if (amount > 0)
      this.netSmelt(elixirId, amount, ({ elixiSmeltInfo }) => FurnaceModule.ins.updateSmelt(elixiSmeltInfo));
  }

  /** Takes out what is ready. Only the server knows how many batches that were, and doesn't say: it is asked what is left. */
  collect(): void {
    const taken = FurnaceModule.ins.elixiSmeltInfo?.finishAmount ?? 0;
    this.netCollect(({ rewardResults, record }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      FurnaceModule.ins.updateCollect(taken, record);
      this.getModuleInfo();
    });
  }

  cancel(): void {
    this.netCancel(({ rewardResults, record }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      FurnaceModule.ins.updateCancel(record);
    });
  }

  speedUp(itemId: number, num: number, onDone?: () => void): void {
    this.netUseItem(itemId, num, ({ elixiSmeltInfo }) => {
      FurnaceModule.ins.updateElixiSmeltInfo(elixiSmeltInfo);
      onDone?.();
    });
  }

  getModuleInfo(): void {
    this.netInfo((info) => FurnaceModule.ins.updateModuleInfo(info));
  }

  @PushNetCmd(Idx.PUSH_SETTLE)
  pushPushSettle(smelt: SmeltRecord): void {
    FurnaceModule.ins.updateElixiSmeltInfo(smelt);
  }
}
