import { SingletonM } from '#framework/decorators';
import { BaseNetModule } from '#framework/requests/BaseNetModule';
import { DifficultyRatingModuleIdx as Idx } from '#net/protocol/DifficultyRatingModuleIdx';

export interface DifficultyRatingCommands {
  [Idx.GET_RATE](args: { key: string }): number;
}

/** Asks the server how much stronger a mode's enemies are. */
@SingletonM
export class DifficultyRatingNetCmd extends BaseNetModule<DifficultyRatingCommands> {
  declare static readonly ins: DifficultyRatingNetCmd;
  static override readonly moduleId = Idx.MODULE;
  private readonly netGetRate = this.command(Idx.GET_RATE, ['key']);

  /** The present rate of a mode in percent, negative for a player who is behind; 0 when the server refuses. */
  async getRate(key: string): Promise<number> {
    return Number((await this.netGetRate.ask(key))?.content) || 0;
  }
}
