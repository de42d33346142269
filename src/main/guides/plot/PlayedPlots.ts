import { SingletonM } from '#framework/decorators';

/** The plots that this run has played and does not play again. */
@SingletonM
export class PlayedPlots {
  declare static readonly ins: PlayedPlots;

  readonly ids = new Set<number>();
}
