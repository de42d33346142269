import { SingletonM } from '#framework/decorators';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { DartsFacade } from './DartsFacade';
import { DartsModule } from './DartsModule';
import { type ByWeapon, numericEntries, type SlotMap } from './records';
import { DartsRefineResultScene } from './result/DartsRefineResultScene';

export type OnRewards = (rewards: RewardRecord[]) => void;

/** What the player does with hidden weapons. Only a good reply reaches the model and the handlers. */
@SingletonM
export class DartsNetCmd extends DartsFacade {
  declare static readonly ins: DartsNetCmd;

  get isDrawing(): boolean {
    return this.lotteryLock.isLocked;
  }

  /** Keeps draws back until the player can have seen the buttons for them. */
  holdDraws(): void {
    this.lotteryLock.holdUntilSeen();
  }

  info(): void {
    this.netInfo((info) => DartsModule.ins.onInit(info));
  }

  lottery(times: number, onRewards?: OnRewards): void {
    this.netLottery(times, (result) => {
      DartsModule.ins.UpdateLottery(result);
      onRewards?.(result.rewardResults ?? []);
    });
  }

  /** Takes all slots, not only those that change. */
  deploy(slots: SlotMap, onDone?: () => void): void {
    this.netDeploy(slots, () => {
      DartsModule.ins.UpdateDeploy(slots);
      onDone?.();
    });
  }

  preset(presets: ByWeapon, onDone?: () => void): void {
    this.netPreset(presets, () => {
      DartsModule.ins.UpdatePreset(presets);
      onDone?.();
    });
  }

  /** Takes the levels to add. */
  levelUp(wanted: ByWeapon): void {
    const gains = numericEntries(wanted).filter(([, count]) => count > 0);
    if (gains.length === 0) return;
    const levels = Object.fromEntries(gains);
    this.netLevelUp(levels, () => {
      DartsModule.ins.UpdateDartsLevel(levels);
      DartsRefineResultScene.openUI(levels);
    });
  }

  /** Takes a weapon's id once for each place that its fragments fill. */
  composite(ids: number[], onRewards?: OnRewards): void {
    this.netComposite(ids, (made) => {
      onRewards?.(made?.rewardResults ?? []);
      DartsModule.ins.UpdateComposite();
    });
  }

  compositeFragment(ids: number[], onRewards?: OnRewards): void {
    this.netCompositeFragment(ids, (made) => {
      onRewards?.(made?.rewards ?? []);
      DartsModule.ins.UpdateCompositeFragment();
    });
  }
}
