import { PushNetCmd, SingletonM } from '#framework/decorators';
import { SiegeBattleModuleIdx as Idx } from '#net/protocol/SiegeBattleModuleIdx';
import { SiegeBattleFacade } from './SiegeBattleFacade';

@SingletonM
export class SiegeBattleNetCmd extends SiegeBattleFacade {
  declare static readonly ins: SiegeBattleNetCmd;

  /** These pushes end here; what they bring to the player is in its models by then. */
  @PushNetCmd(Idx.PUSH_ACTIVITY_START)
  @PushNetCmd(Idx.PUSH_LEVEL_INFO)
  @PushNetCmd(Idx.SIEGE_BATTLE_OTHER_USE_SKILL_INFO)
  @PushNetCmd(Idx.PUSH_SIEGE_CORPS_INFO)
  onPush(): void {}
}
