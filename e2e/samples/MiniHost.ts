import { Host } from '#engine/host/Host';
import type { Sample } from '../Sample';

/** What is opened after it looks as on the host of a mini game, which has buttons of its own beside the title. */
export const sample: Sample = async ({ login }) => {
  await login();
  Host.onMiniGame = true;
};
