import { App } from '#framework/App';
import type { Sample } from '../Sample';

/** Two short messages, the newer one below. */
export const sample: Sample = () => {
  App.tips.toast('强化成功');
  App.tips.toast('铜钱不足');
};
