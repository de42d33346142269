import { BaseNetModule } from '#framework/BaseNetModule';
import { SingletonM } from '#framework/decorators';
import { DifficultyRatingModuleIdx as Idx } from '#net/protocol/DifficultyRatingModuleIdx';

interface DifficultyRatingCommands {
  [Idx.GET_RATE](args: { key: string }): number;
}

/** Asks the server how much stronger a mode's enemies are. */
@SingletonM
export class DifficultyRatingNetCmd extends BaseNetModule<DifficultyRatingCommands> {
  declare static readonly ins: DifficultyRatingNetCmd;
  static override readonly moduleId = Idx.MODULE;
  private readonly netGetRate = this.commandWithReply(Idx.GET_RATE, ['key']);

  /** The present rate of a mode in percent, negative for a player who is behind; 0 when the server refuses. */
  getRate(key: string): Promise<number> {
    return new Promise((resolve) => {
      this.netGetRate(key, ({ code, content }) => resolve(code === 0 ? Number(content) || 0 : 0));
    });
  }
}
