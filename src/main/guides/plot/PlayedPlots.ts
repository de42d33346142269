import { SingletonM } from '#framework/decorators';

/** The plots that were played in this run, and are not played again. */
@SingletonM
export class PlayedPlots {
  declare static readonly ins: PlayedPlots;

  readonly ids = new Set<number>();
}
