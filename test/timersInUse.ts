import { App } from '#framework/App';
import { ResBase } from '#framework/loader/ResBase';

/** The game's timers, without those of files that wait for their end because nobody needs them. */
export const timersInUse = (): number =>
  App.timer._handlers.filter(({ caller, method }) => method && !(caller instanceof ResBase)).length;
