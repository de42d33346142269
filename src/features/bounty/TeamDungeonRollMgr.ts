import { RichText } from '#engine/text/RichText';
import { Listener } from '#framework/core/Listener';
import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { TimerMgr } from '#framework/time/TimerMgr';
import { PlayerModule } from '#model/player/PlayerModule';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardListScene } from '#model/rewardShow/RewardListScene';
import { TeamDungeonValueConfigLO } from '#tables/bounty/TeamDungeonValueConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { TeamDungeonModule } from './TeamDungeonModule';
import { TeamDungeonMsg } from './TeamDungeonMsg';
import { TeamDungeonNetCmd } from './TeamDungeonNetCmd';
import { JiangHuExtradropScene } from './view/JiangHuExtradropScene';

const GAVE_UP = -1;
const STAR = "<img src='img_common_xingji_hg' />";

/** The members roll for what a battle has brought beside its rewards; the highest number wins. */
@SingletonM
export class TeamDungeonRollMgr extends Listener {
  declare static readonly ins: TeamDungeonRollMgr;

  rewards: readonly RewardRecord[] = [];
  /** What has happened, as markup. */
  lines: string[] = [];
  isOver = true;
  /** The time until which the player can roll. */
  endTime = 0;
  private readonly rolls = new Map<string, number>();

  roll(): void {
    TeamDungeonNetCmd.ins.netRoll();
  }

  giveUp(): void {
    TeamDungeonNetCmd.ins.netGiveupRoll();
    this.onPushGiveupRoll(PlayerModule.ins.id);
  }

  /** Stops the roll: there is no team any more, or another battle. */
  stop(): void {
    this.isOver = true;
    this.endTime = 0;
    JiangHuExtradropScene.closeUI();
  }

  /** Called when the player has closed the battle's result. */
  onBattleEnd(): void {
    if (this.isOver && TeamDungeonModule.ins.team?.isCaptain) TeamDungeonNetCmd.ins.netStartRoll();
    else this.open();
  }

  onStart(): void {
    this.rolls.clear();
    this.lines = [];
    this.isOver = false;
    this.setEnd();
    this.open();
  }

  onPushResult(id: Id, roll: number): void {
    const name = this.nameOf(id);
    if (name === undefined) return;
    this.rolls.set(`${id}`, roll);
    this.tell(`玩家<color=#FDE75E>${name}</color>对额外奖励掷出<color=#72E163>${roll}</color>(1-100)点`);
    this.checkEnd();
  }

  /** A member gives up. The player's own choice is told here at once, and then again by the server. */
  onPushGiveupRoll(id: Id): void {
    const name = this.nameOf(id);
    if (name === undefined || this.rolls.has(`${id}`)) return;
    this.rolls.set(`${id}`, GAVE_UP);
    this.tell(`玩家${name}放弃roll点`);
    this.checkEnd();
  }

  /** The server has decided: a member who has not answered has given up. */
  onPushRollObtainReward(rewards: readonly RewardRecord[]): void {
    for (const { id } of this.members) this.onPushGiveupRoll(id);
    RewardListScene.openTipsNow(rewards, { layer: LayerType.MSG });
  }

  /** Ends the roll when every member has rolled or given up, also because the last one to wait for has left. */
  checkEnd(): void {
    const { members } = this;
    if (this.isOver || !members.every(({ id }) => this.rolls.has(`${id}`))) return;
    const rollOf = ({ id }: { id: Id }) => this.rolls.get(`${id}`) ?? GAVE_UP;
    const best = Math.max(...members.map(rollOf));
    const winner = members.find((member) => rollOf(member) === best);
    this.isOver = true;
    // A player who still looks at the battle comes too late.
    TeamDungeonModule.ins.rollFight = undefined;
    if (!winner || best === GAVE_UP) this.tell(`${STAR}所有玩家都放弃了roll点，额外奖励被回收`);
    else {
      const name = RichText.escape(winner.name);
      this.tell(`${STAR}玩家<color=#FDE75E>${name}</color>掷出<color=#72E163>${best}</color>点，赢得了额外奖励`);
    }
  }

  private get members() {
    return TeamDungeonModule.ins.team?.getMembers() ?? [];
  }

  /** Opens the roll once the player has seen the battle, unless that took too long. */
  private open(): void {
    const { rollFight } = TeamDungeonModule.ins;
    if (!rollFight?.isSeen || this.isOver) return;
    TeamDungeonModule.ins.rollFight = undefined;
    if (this.endTime <= TimerMgr.time) return;
    this.rewards = rollFight.result.extraDropRewards ?? [];
    this.setEnd();
    // Another battle may have the screen by now.
    JiangHuExtradropScene.openOn(LayerType.MSG);
  }

  private setEnd(): void {
    this.endTime = TimerMgr.time + 1000 * TeamDungeonValueConfigLO.ROLL_ABANDON_TIME;
  }

  /** Escaped for markup; nothing for a player who is no member. */
  private nameOf(id: Id): string | undefined {
    const name = TeamDungeonModule.ins.team?.getMemberById(id)?.name;
    return name === undefined ? undefined : RichText.escape(name);
  }

  private tell(line: string): void {
    this.lines.push(line);
    this.updateModel(TeamDungeonMsg.ROLL);
  }
}
