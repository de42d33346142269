import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DharmaFacade } from './DharmaFacade';
import { DharmaModule } from './DharmaModule';

/** The requests of the Bodhidharma trial. */
@RegGlobalM('DharmaNetCmd')
@SingletonM
export class DharmaNetCmd extends DharmaFacade {
  declare static readonly ins: DharmaNetCmd;

  challenge(): void {
    this.netChallenge(({ battleInitInfo }) => DharmaModule.ins.fight(battleInitInfo));
  }

  /** The next wave of a run that goes on. */
  challengeNext(onInfo: (info: BattleInitInfo) => void, onRefused: () => void): void {
    if (!this.netChallenge(({ battleInitInfo }) => onInfo(battleInitInfo), onRefused)) onRefused();
  }

  /** All rewards of first victories that wait. */
  drawWareReward(): void {
    const waveIds = DharmaModule.ins.firsts.dueIds;
    if (waveIds.length === 0) return;
    this.netDrawWareReward(waveIds, ({ rewardResults }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      DharmaModule.ins.drawWaveHandler(waveIds);
    });
  }
}
