// Offered to servers, data and hosts: nothing in the game calls it.

import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { RequestLock } from '#framework/requests/RequestLock';
import { RouletteModuleIdx as Idx } from '#net/protocol/RouletteModuleIdx';
import type { RouletteCommands } from './records';

/** The requests of the roulette. */
export class RouletteFacade extends BaseNetModule<RouletteCommands> {
  static override readonly moduleId = Idx.MODULE;
  private readonly lock = new RequestLock();

  readonly netSpin = this.command(Idx.SPIN, ['rouletteId'], this.lock);
  readonly netDoubleReward = this.command(Idx.DOUBLE_REWARD, ['rouletteId'], this.lock);
}
