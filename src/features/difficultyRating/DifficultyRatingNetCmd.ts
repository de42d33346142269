import { BaseNetModule } from '#framework/BaseNetModule';
import { SingletonM } from '#framework/decorators';
import { DifficultyRatingModuleIdx } from '#net/protocol/DifficultyRatingModuleIdx';

@SingletonM
export class DifficultyRatingNetCmd extends BaseNetModule {
  declare static readonly ins: DifficultyRatingNetCmd;
  static override readonly moduleId = DifficultyRatingModuleIdx.MODULE;

  /** The present rate of a mode in percent, negative for a player who is behind; 0 when the server refuses. */
  getRate(key: string): Promise<number> {
    return new Promise((resolve) => {
      this.request(DifficultyRatingModuleIdx.GET_RATE, { key }, ({ code, content }) =>
        resolve(code === 0 ? Number(content) || 0 : 0),
      );
    });
  }
}
