// Offered to servers, data and hosts: nothing in the game calls it.

import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { SiegeBattleModuleIdx } from '#net/protocol/SiegeBattleModuleIdx';

declare module '#framework/modules/Modules' {
  interface Modules {
    SiegeBattleModule: SiegeBattleModule;
  }
}

/** Keeps nothing: there are no screens that would ask. */
@MVCRegister('SiegeBattleModule')
export class SiegeBattleModule extends BaseModule {
  declare static readonly ins: SiegeBattleModule;
  static override readonly moduleId = SiegeBattleModuleIdx.MODULE;
}
