import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RequestLocks } from '#framework/requests/RequestLocks';
import { ImmortalModuleIdx as Idx } from '#net/protocol/ImmortalModuleIdx';
import type { ImmortalCommands } from './records';

/** The requests of the immortals. Gifts have no lock: they are given by quick taps. */
export class ImmortalFacade extends BaseNetModule<ImmortalCommands> {
  static override readonly moduleId = Idx.MODULE;
  /** The reply puts the gift button in the place of the one that invites, which a second tap must not press. */
  protected readonly inviting = new RequestLock({ changesButton: true });

  readonly netGetInfo = this.command(Idx.GET_INFO, []);
  readonly netUnlock = this.command(Idx.UNLOCK, ['immortalId'], this.inviting);
  readonly netGivingGift = this.command(Idx.GIVING_GIFT, ['immortalId', 'gifts']);
  readonly netFight = this.command(Idx.FIGHT, ['immortalId', 'level']);
  readonly netAdventure = this.command(Idx.ADVENTURE, ['adventureId', 'immortalId']);
  readonly netDrawAdventure = this.command(Idx.DRAW_ADVENTURE, ['travelId']);
  readonly netCallBack = this.command(Idx.CALL_BACK, ['travelId']);
  readonly netDrawLevelReward = this.command(Idx.DRAW_LEVEL_REWARD, ['immortalId', 'levels'], new RequestLock());
  readonly netBattle = this.command(Idx.BATTLE, ['battleMap'], new RequestLocks());
}
