// Offered to servers, data and hosts: nothing in the game calls it.

import { MVCRegister } from '#framework/decorators';
import { BaseModule } from '#framework/modules/BaseModule';
import { RouletteModuleIdx } from '#net/protocol/RouletteModuleIdx';

declare module '#framework/modules/Modules' {
  interface Modules {
    RouletteModule: RouletteModule;
  }
}

/** Stands for the roulette among the models; it keeps nothing of its login data. */
@MVCRegister('RouletteModule')
export class RouletteModule extends BaseModule {
  declare static readonly ins: RouletteModule;
  static override readonly moduleId = RouletteModuleIdx.MODULE;
}
