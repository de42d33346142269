import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DarkSingleDropMgr } from './DarkSingleDropMgr';
import { DarkSingleFacade } from './DarkSingleFacade';
import { DarkSingleModule } from './DarkSingleModule';
import type { EnterReply, KillReply, MapEndReply } from './records';

/** The requests of the dark dungeon. Those that are awaited give nothing when they are refused. */
@RegGlobalM('DarkSingleNetCmd')
@SingletonM
export class DarkSingleNetCmd extends DarkSingleFacade {
  declare static readonly ins: DarkSingleNetCmd;

  info(): void {
    this.netInfo((info) => DarkSingleModule.ins.onInit(info));
  }

  dailyDraw(): void {
    this.netDailyDraw((rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      DarkSingleModule.ins.onDrawDailyReward();
    });
  }

  drawAdvertisement(): void {
    this.netDrawAdvertisement((rewards) => RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS));
  }

  async enter(singleId: number, times: number, costIds: readonly number[]): Promise<EnterReply | undefined> {
    return (await this.netEnter.ask(singleId, times, costIds))?.content;
  }

  async killMonster(elite: boolean): Promise<KillReply | undefined> {
    const reply = (await this.netKillMonster.ask(elite))?.content;
    DarkSingleDropMgr.ins.addCumulativeRewards(reply?.rewardList);
    return reply;
  }

  /** `finish`: the task of the map was met. */
  async finishWave(finish: boolean): Promise<MapEndReply | undefined> {
    return (await this.netFinishWave.ask(finish))?.content;
  }

  /** 0 is the upper door. */
  async choiceMap(index: number): Promise<boolean> {
    return (await this.netChoiceMap.ask(index)) !== undefined;
  }

  async refreshBoss(): Promise<BattleFighterVo | undefined> {
    return (await this.netRefreshBoss.ask())?.content;
  }

  /** Settles a won attempt: what the server pays takes the place of the running total. */
  async finish(): Promise<boolean> {
    const answer = await this.netFinish.ask();
    if (answer) DarkSingleDropMgr.ins.cumulativeRewards = answer.content?.rewards ?? [];
    return answer !== undefined;
  }
}
