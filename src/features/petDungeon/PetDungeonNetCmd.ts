import type { BattleInitInfo } from '#battle/sim/data/BattleInitInfo';
import { SingletonM } from '#framework/decorators';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import type { Id } from '#framework/requests/Commands';
import { RewardModel } from '#model/reward/RewardModel';
import { RewardWriteMode } from '#model/reward/RewardWriteMode';
import type { Unlocked } from './cultivation/PetDungeonCultivateMgr';
import { PetDungeonFacade } from './PetDungeonFacade';
import { PetDungeonModule } from './PetDungeonModule';
import type { FinishedEvent, Gains, Life } from './records';
import { PetDungeonEventUIManager } from './run/PetDungeonEventUIManager';

/**
 * The requests of the companion dungeon. The steps of a run give nothing after a refusal, while another step is on its
 * way, and when the season has ended: their callers stop there.
 */
@SingletonM
export class PetDungeonNetCmd extends PetDungeonFacade {
  declare static readonly ins: PetDungeonNetCmd;

  /** Pays for a run and begins it. */
  async entry(): Promise<boolean> {
    const reply = await inSeason(() => this.netEntry.ask());
    if (reply) run().updateEntry(reply.content.curHp, reply.content.waitSelectSkillIds);
    return !!reply;
  }

  async selectSkill(index: number, skillId: number): Promise<boolean> {
    const reply = await inSeason(() => this.netSelectSkill.ask(index));
    if (reply) run().updateSelectSkill(skillId);
    return !!reply;
  }

  async nextDay(): Promise<boolean> {
    const reply = await inSeason(() => this.netNextDay.ask());
    if (reply) run().updateNextDay(reply.content.days, reply.content.eventIds, reply.content);
    return !!reply;
  }

  /** Goes on to the day's next event. */
  async explore(): Promise<boolean> {
    const reply = await inSeason(() => this.netExplore.ask());
    if (reply) run().updateExplore(reply.content);
    return !!reply;
  }

  async finishEvent(): Promise<FinishedEvent | undefined> {
    const reply = await inSeason(() => this.netFinishEvent.ask(''));
    if (reply) run().gain(reply.content);
    return reply?.content;
  }

  async selectBuff(index: number, buffId: number): Promise<(Gains & Life) | undefined> {
    const reply = await inSeason(() => this.netSelectBuff.ask(index));
    if (!reply) return undefined;
    run().updateSelectBuff(buffId);
    run().gain(reply.content);
    run().updateCurHp(reply.content.curHp, reply.content.maxHp);
    return reply.content;
  }

  async challenge(onBattle: (info: BattleInitInfo) => void): Promise<void> {
    const reply = await inSeason(() => this.netChallenge.ask());
    if (reply) onBattle(reply.content.battleInitInfo);
  }

  /** Ends the run with these places of its pack. */
  selectPackReward(packIndexs: number[]): void {
    if (isSeasonOver()) return;
    this.netSelectPackReward(packIndexs, ({ rewardResults, loginInfo }) => {
      RewardModel.ins.writeIn(rewardResults, RewardWriteMode.TIPS);
      PetDungeonEventUIManager.ins.onRunEnded(loginInfo);
    });
  }

  /** `onDone` also learns what the upgrade has unlocked, if anything. */
  upgradeAttr(attr: string, onDone: (unlocked: Unlocked | undefined) => void): void {
    if (isSeasonOver()) return;
    this.netUpgradeAttr(attr, (content) => {
      if (content.rewardResults) RewardModel.ins.writeIn(content.rewardResults, RewardWriteMode.TIPS);
      onDone(PetDungeonModule.ins.cultivation.updateUpgradeAttr(attr, content));
    });
  }

  drawAchievementReward(achievementId: number): void {
    if (isSeasonOver()) return;
    this.netDrawAchievementReward(achievementId, (rewards) => {
      RewardModel.ins.writeIn(rewards, RewardWriteMode.TIPS);
      PetDungeonModule.ins.cultivation.updateDrawAchievementReward(achievementId);
    });
  }

  /** -1: none goes along. */
  selectPet(petId: Id): void {
    if (isSeasonOver()) return;
    this.netSelectPet(petId, () => PetDungeonModule.ins.cultivation.updateSelectPet(petId));
  }

  switchSkill(skillId: number): void {
    this.netSwitchSkill(skillId, () => run().updateSelectSkill(skillId));
  }

  openBox(onDone?: (content: unknown) => void): void {
    if (!isSeasonOver()) this.netOpenBox(onDone);
  }

  giveUpCurEvent(): void {
    this.netGiveUpCurEvent();
  }

  savePoint(point: number): void {
    this.netSavePoint(point);
  }

  reset(): void {
    this.netReset();
  }

  getModuleInfo(): void {
    this.netGetModuleInfo(({ loginInfo }) => PetDungeonModule.ins.initLoginInfo(loginInfo));
  }

  /** Asks the server where the run stands, and goes on there. */
  resumeRun(): void {
    this.netGetModuleInfo(({ loginInfo }) => PetDungeonModule.ins.resume(loginInfo));
  }
}

const run = () => PetDungeonModule.ins.run;
const isSeasonOver = () => PetDungeonModule.ins.checkSeasonReset(true);

/**
 * An answer that comes after the end of the season belongs to the old one. When new login data have come before the
 * answer, they may hold its result or not, so the server is asked where the run stands.
 */
async function inSeason<Reply>(ask: () => Promise<Reply | undefined>): Promise<Reply | undefined> {
  if (isSeasonOver()) return undefined;
  const { seasonTime } = PetDungeonModule.ins.info;
  const { loginCount } = ModuleMgr.ins;
  const reply = await ask();
  if (seasonTime !== PetDungeonModule.ins.info.seasonTime) return undefined;
  if (!reply || loginCount === ModuleMgr.ins.loginCount) return reply;
  PetDungeonNetCmd.ins.resumeRun();
  return undefined;
}
