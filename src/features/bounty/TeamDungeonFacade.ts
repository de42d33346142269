import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { TeamDungeonModuleIdx as Idx } from '#net/protocol/TeamDungeonModuleIdx';
import type { TeamDungeonCommands } from './records';

/** The requests of the bounties. */
export class TeamDungeonFacade extends BaseNetModule<TeamDungeonCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The reply only says that the battle will come. The push that brings it opens the lock. */
  protected readonly challengeLock = new BattleLock(BattleType.TEAM_DUNGEON.name);

  readonly netInfo = this.question(Idx.INFO);
  readonly netCreateTeam = this.command(Idx.CREATE_TEAM, ['teamName', 'difficultyId'], new RequestLock());
  readonly netSwitchDifficulty = this.command(Idx.SWITCH_DIFFICULTY, ['difficulty']);
  readonly netChallenge = this.command(Idx.CHALLENGE, [], this.challengeLock);
  readonly netStartRoll = this.command(Idx.START_ROLL);
  readonly netRoll = this.command(Idx.ROLL);
  readonly netGiveupRoll = this.command(Idx.GIVEUP_ROLL);
}
