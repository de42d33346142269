import { PushNetCmd, SingletonM } from '#framework/decorators';
import { SavageWildModuleIdx as Idx } from '#net/protocol/SavageWildModuleIdx';
import { SavageWildFacade } from './SavageWildFacade';

@SingletonM
export class SavageWildNetCmd extends SavageWildFacade {
  declare static readonly ins: SavageWildNetCmd;

  /** The rewards in these pushes are credited before they arrive here, and nothing else follows from them. */
  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  @PushNetCmd(Idx.PUSH_SHOP_CHARGE_REWARD)
  @PushNetCmd(Idx.PUSH_ZONE_LOG_ADD)
  @PushNetCmd(Idx.PUSH_PEOPLE_LOG_ADD)
  @PushNetCmd(Idx.PUSH_MAP_CHANGE)
  @PushNetCmd(Idx.PUSH_EVENT_FINISH)
  @PushNetCmd(Idx.PUSH_PLAYER_QUIT)
  @PushNetCmd(Idx.PUSH_DISSOLVE_TEAM)
  @PushNetCmd(Idx.PUSH_TEAM_APPLY)
  @PushNetCmd(Idx.PUSH_JOIN_TEAM)
  @PushNetCmd(Idx.PUSH_CANCEL_TEAM_APPLY)
  @PushNetCmd(Idx.PUSH_CANCEL_APPLY)
  @PushNetCmd(Idx.PUSH_CHANGE_MAP)
  @PushNetCmd(Idx.PUSH_GIFT_CHARGE_REWARD)
  @PushNetCmd(Idx.PUSH_SIGN)
  @PushNetCmd(Idx.PUSH_HELP_ATTACK)
  @PushNetCmd(Idx.PUSH_HELP_OWNER_ATTACK)
  @PushNetCmd(Idx.PUSH_CHANGE_TEAM_SCORE)
  @PushNetCmd(Idx.PUSH_PLAYER_HP_CHANGE)
  pushAny(): void {}
}
