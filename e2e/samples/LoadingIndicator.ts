import { App } from '#framework/App';
import type { Sample } from '../Sample';

export const sample: Sample = () => App.tips.resOpen();
