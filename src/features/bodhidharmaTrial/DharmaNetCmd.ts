import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import type { DeployLineup } from '#features/martialArts/records';
import { PushNetCmd, RegGlobalM, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DharmaModuleIdx } from '#net/protocol/DharmaModuleIdx';
import { DharmaFacade } from './DharmaFacade';
import { DharmaModule } from './DharmaModule';
import type { DharmaDailyReset } from './records';

/** The requests of the Bodhidharma trial. */
@RegGlobalM('DharmaNetCmd')
@SingletonM
export class DharmaNetCmd extends DharmaFacade {
  declare static readonly ins: DharmaNetCmd;

  /** Borrows other martial arts. */
  refreshMa(): void {
    this.netRefreshMa(({ maInfoMap }) => DharmaModule.ins.refreshMaHandler(maInfoMap));
  }

  challenge(): void {
    this.netChallenge(({ battleInitInfo }) => DharmaModule.ins.attackS2C(battleInitInfo));
  }

  /** The next wave of a run that goes on. */
  challengeNext(onInfo: (info: BattleInitInfo) => void, onRefused: () => void): void {
    if (!this.netChallenge(({ battleInitInfo }) => onInfo(battleInitInfo), onRefused)) onRefused();
  }

  /** Whether the server has accepted it. It knows no other assist slots than those of the table. */
  async deploy({ mainSlot2Id, assistSlot2Id }: DeployLineup): Promise<boolean> {
    const known = DharmaModule.ins.lent.assistDeploySloatIds();
    const assistSlot2MaId = Object.fromEntries(
      Object.entries(assistSlot2Id).filter(([slotId]) => known.includes(Number(slotId))),
    );
    return !!(await this.netDeploy.ask({ mainSlot2MaId: mainSlot2Id, assistSlot2MaId }));
  }

  /** Claims all rewards of first victories that wait. */
  drawWareReward(): void {
    const waveIds = DharmaModule.ins.firsts.dueIds;
    if (waveIds.length === 0) return;
    this.netDrawWareReward(waveIds, ({ rewardResults }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      DharmaModule.ins.drawWaveHandler(waveIds);
    });
  }

  /** The cards of yesterday are gone, and the server would refuse them, unless it lends the same ones today. */
  @PushNetCmd(DharmaModuleIdx.PUSH_DAILY_RESET)
  pushPushDailyReset(reset: DharmaDailyReset): void {
    const cards = reset?.maInfoMap ?? reset ?? {};
    const { lent } = DharmaModule.ins;
    if (Object.values(cards).some((card) => card?.baseId && !lent.cardOf(card.uuid))) DharmaModule.ins.lend(cards);
  }
}
