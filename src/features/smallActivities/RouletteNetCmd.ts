// Offered to servers, data and hosts: nothing in the game calls it.

import { SingletonM } from '#framework/decorators';
import type { Id } from '#framework/requests/Commands';
import { RouletteFacade } from './RouletteFacade';

/** Sends the requests of the roulette. */
@SingletonM
export class RouletteNetCmd extends RouletteFacade {
  declare static readonly ins: RouletteNetCmd;

  spin(rouletteId: Id): void {
    this.netSpin(rouletteId);
  }

  doubleReward(rouletteId: Id): void {
    this.netDoubleReward(rouletteId);
  }
}
