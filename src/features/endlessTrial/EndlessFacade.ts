import { BattleType } from '#battle/sim/data/BattleType';
import { BattleLock } from '#battle/view/room/BattleLock';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { EndlessModuleIdx as Idx } from '#net/protocol/EndlessModuleIdx';
import type { EndlessCommands } from './records';

/** The requests of the endless trial. */
export class EndlessFacade extends BaseNetModule<EndlessCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** A second choice would hit the next offer, unseen. */
  readonly choiceLock = new RequestLock();

  readonly netOpenChance = this.command(Idx.OPEN_CHANCE, [], new RequestLock());
  readonly netChallenge = this.command(Idx.CHALLENGE, [], new BattleLock(BattleType.ENDLESS.name));
  readonly netSelectBuff = this.command(Idx.SELECT_BUFF, ['index', 'cellId'], this.choiceLock);
  readonly netGiveBuff = this.command(Idx.GIVE_BUFF, [], this.choiceLock);
  readonly netOneKeySelect = this.command(Idx.ONE_KEY_SELECT, [], this.choiceLock);
  readonly netGetSelectBuffs = this.command(Idx.GET_SELECT_BUFFS);
  readonly netSelectPresets = this.command(Idx.SELECT_PRESETS, ['buffIds']);
  readonly netDrawStageReward = this.command(Idx.DRAW_STAGE_REWARD, ['layer'], new RequestLock());
}
