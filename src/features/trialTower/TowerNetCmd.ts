import { App } from '#framework/App';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { floorsOf, nextLevelLo, nextNodeRewardLo } from './floors';
import type { TowerPasses } from './records';
import { TowerFacade } from './TowerFacade';
import { TowerModule } from './TowerModule';

/** The requests of the trial tower. After a refusal the server is asked how things stand. */
@RegGlobalM('TowerNetCmd')
@SingletonM
export class TowerNetCmd extends TowerFacade {
  declare static readonly ins: TowerNetCmd;

  /** What the one large button does: the box first, then the next floor, fought or skipped. */
  climb(): void {
    const { nodeRewardLo, current, isNeedSelectDiff } = TowerModule.ins;
    const isOverwhelming = TowerModule.ins.checkOverwhelmingly();
    if (nodeRewardLo) this.dDrawNodeReward(nodeRewardLo.id);
    else if (isNeedSelectDiff) App.tips.toast('难度已更新，请先选择！');
    else if (!current) App.tips.toast('已通关全部关卡');
    else {
      const boxAhead = nextNodeRewardLo(current);
      const target = boxAhead ?? floorsOf(current.difficulty).at(-1);
      if (isOverwhelming && nextLevelLo(current) && target && boxAhead !== current) this.overwhelmingly(target.id);
      else this.attack(current.id);
    }
  }

  attack(levelId: number): void {
    this.netAttack(levelId, (content) => TowerModule.ins.attackS2C(content), this.towerInfo);
  }

  /** Passes all floors up to that one without a battle, as far as the player is strong enough. */
  overwhelmingly(toLevelId: number): void {
    this.netOverwhelmingly(toLevelId, (content) => TowerModule.ins.attackOverwhelmingly(content), this.towerInfo);
  }

  /** Opens the box of a floor. The rewards are shown as usual unless `show` does it. */
  dDrawNodeReward(levelId: number, show = showRewards): void {
    const onDone = (rewards: RewardRecord[]) => {
      TowerModule.ins.updateNodeRew(levelId);
      show(rewards);
    };
    this.netDrawNodeReward(levelId, onDone, this.towerInfo);
  }

  /** Claims the daily reward. */
  sweep(): void {
    const onDone = ({ rewardResults }: { rewardResults: RewardRecord[] }) => {
      TowerModule.ins.daily.noteClaim();
      showRewards(rewardResults);
    };
    this.netSweep(1, onDone, this.towerInfo);
  }

  getTowerLvInfo(levelId: number, onDone: (passes: TowerPasses | null) => void): void {
    this.netGetTowerLvInfo(levelId, onDone, this.towerInfo);
  }

  readonly towerInfo = (): void => {
    this.netGetTowerInfo((info) => TowerModule.ins.updateTowerInfo(info));
  };
}

function showRewards(rewards: RewardRecord[]): void {
  RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
}
