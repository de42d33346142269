import { App } from '#framework/App';
import type { Sample } from '../Sample';

/** The ink that covers a change of scene. */
export const sample: Sample = () => App.tips.cut();

export const isOfCover = true;
