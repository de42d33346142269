import type { BattleFighterVo } from '#battle/sim/data/BattleInitInfo';
import { RegGlobalM, SingletonM } from '#framework/decorators';
import { replyTo } from '#framework/replyTo';
import { onClaimed } from '#model/reward/onClaimed';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import { DarkSingleDropMgr } from './DarkSingleDropMgr';
import { DarkSingleFacade } from './DarkSingleFacade';
import { DarkSingleModule } from './DarkSingleModule';
import type { EnterReply, KillReply, MapEndReply, Settlement } from './records';

/** The requests of the dark dungeon. Those that are awaited give nothing when they are refused. */
@RegGlobalM('DarkSingleNetCmd')
@SingletonM
export class DarkSingleNetCmd extends DarkSingleFacade {
  declare static readonly ins: DarkSingleNetCmd;

  info(): void {
    this.netInfo(({ code, content }) => {
      if (code === 0) DarkSingleModule.ins.onInit(content);
    });
  }

  dailyDraw(): void {
    this.netDailyDraw(onClaimed(() => DarkSingleModule.ins.onDrawDailyReward()));
  }

  drawAdvertisement(): void {
    this.netDrawAdvertisement(({ code, content }) => {
      if (code === 0) RewardModel.ins.writeIn(content, RewardWriteMode.TIPS);
    });
  }

  enter(singleId: number, times: number, costIds: readonly number[]): Promise<EnterReply | undefined> {
    return contentOf((onReply) => this.netEnter(singleId, times, costIds, onReply));
  }

  async killMonster(elite: boolean): Promise<KillReply | undefined> {
    const reply = await contentOf<KillReply>((onReply) => this.netKillMonster(elite, onReply));
    DarkSingleDropMgr.ins.addCumulativeRewards(reply?.rewardList);
    return reply;
  }

  /** `finish`: the task of the map was met. */
  async finishWave(finish: boolean): Promise<MapEndReply | undefined> {
    const reply = await contentOf<MapEndReply>((onReply) => this.netFinishWave(finish, onReply));
    DarkSingleDropMgr.ins.addCumulativeRewards(reply?.rewardList);
    return reply;
  }

  /** 0 is the upper door. */
  async choiceMap(index: number): Promise<boolean> {
    return (await replyTo<number>((onReply) => this.netChoiceMap(index, onReply))) === 0;
  }

  refreshBoss(): Promise<BattleFighterVo | undefined> {
    return contentOf((onReply) => this.netRefreshBoss(onReply));
  }

  /** Settles a won attempt: what the server pays takes the place of the running total. */
  async finish(): Promise<boolean> {
    const reply = await replyTo<Reply<Settlement>>((onReply) => this.netFinish(onReply));
    if (reply?.code === 0) DarkSingleDropMgr.ins.cumulativeRewards = reply.content?.rewards ?? [];
    return reply?.code === 0;
  }
}

interface Reply<Content> {
  code: number;
  content?: Content;
}

async function contentOf<Content>(
  send: (onReply: (reply: Reply<Content>) => void) => boolean,
): Promise<Content | undefined> {
  const reply = await replyTo(send);
  return reply?.code === 0 ? reply.content : undefined;
}
