import { BaseNetModule } from '#framework/BaseNetModule';
import { RequestLock } from '#framework/RequestLock';
import { ImmortalModuleIdx as Idx } from '#net/protocol/ImmortalModuleIdx';
import type { ImmortalCommands } from './records';

/** The requests of the immortals. Gifts have no lock: they are given by quick taps. */
export class ImmortalFacade extends BaseNetModule<ImmortalCommands> {
  static override readonly moduleId = Idx.MODULE;

  readonly netGetInfo = this.commandWithReply(Idx.GET_INFO, []);
  readonly netUnlock = this.commandWithReply(Idx.UNLOCK, ['immortalId'], new RequestLock());
  readonly netGivingGift = this.commandWithReply(Idx.GIVING_GIFT, ['immortalId', 'gifts']);
  readonly netFight = this.commandWithReply(Idx.FIGHT, ['immortalId', 'level']);
  readonly netAdventure = this.commandWithReply(Idx.ADVENTURE, ['adventureId', 'immortalId']);
  readonly netDrawAdventure = this.commandWithReply(Idx.DRAW_ADVENTURE, ['travelId']);
  readonly netCallBack = this.commandWithReply(Idx.CALL_BACK, ['travelId']);
  readonly netDrawLevelReward = this.commandWithReply(
    Idx.DRAW_LEVEL_REWARD,
    ['immortalId', 'levels'],
    new RequestLock(),
  );
  readonly netBattle = this.commandWithReply(Idx.BATTLE, ['battleMap']);
}
