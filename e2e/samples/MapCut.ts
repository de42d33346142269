import { App } from '#framework/App';
import type { Sample } from '../Sample';

/** The clouds that stand over the screen while a map is built. */
export const sample: Sample = () => App.tips.mapOpen();

export const isOfCover = true;
