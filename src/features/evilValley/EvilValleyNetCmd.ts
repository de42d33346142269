import { PushNetCmd, SingletonM } from '#framework/decorators';
import { EvilValleyModuleIdx as Idx } from '#net/protocol/EvilValleyModuleIdx';
import { EvilValleyFacade } from './EvilValleyFacade';
import { EvilValleyModule } from './EvilValleyModule';
import type { FirstPlayer } from './records';

@SingletonM
export class EvilValleyNetCmd extends EvilValleyFacade {
  declare static readonly ins: EvilValleyNetCmd;

  attack(blockId: number): void {
    this.netAttack(blockId, ({ battleInitInfo }) => EvilValleyModule.ins.onAttack(battleInitInfo, blockId));
  }

  sweep(blockId: number): void {
    this.netSweep(blockId, ({ rewardResults }) => EvilValleyModule.ins.onSweep(rewardResults));
  }

  drawPersonAchievement(ids: number[]): void {
    this.netDrawPersonAchievement(ids, (rewards) => EvilValleyModule.ins.onDrawPersonAchievement(rewards, ids));
  }

  drawServerAchievement(ids: number[]): void {
    this.netDrawServerAchievement(ids, (rewards) => EvilValleyModule.ins.onDrawServerAchievement(rewards, ids));
  }

  /** Nothing after a refusal. */
  async getLineupInfo(blockId: number): Promise<unknown> {
    return (await this.netGetLineupInfo.ask(blockId))?.content;
  }

  /** By server achievement; nothing after a refusal. */
  async getGlobalInfo(): Promise<Record<string, FirstPlayer> | undefined> {
    const reply = await this.netGetGlobalInfo.ask();
    return reply && (reply.content ?? {});
  }

  @PushNetCmd(Idx.PUSH_MAX_STAR_NUM_CHANGE)
  pushPushMaxStarNumChange(maxStarNum: number): void {
    EvilValleyModule.ins.onPushMaxStarNumChange(maxStarNum);
  }
}
