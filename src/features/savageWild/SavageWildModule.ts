// Offered to servers, data and hosts: nothing in the game calls it.

import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { SavageWildModuleIdx } from '#net/protocol/SavageWildModuleIdx';

declare module '#framework/modules/Modules' {
  interface Modules {
    SavageWildModule: SavageWildModule;
  }
}

/** Keeps nothing: there are no screens that would ask. */
@MVCRegister('SavageWildModule')
export class SavageWildModule extends BaseModule {
  declare static readonly ins: SavageWildModule;
  static override readonly moduleId = SavageWildModuleIdx.MODULE;
}
