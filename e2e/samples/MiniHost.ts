import { Host } from '#engine/host/Host';
import type { Sample } from '../Sample';

/** Views that are opened after this look as on the host of a mini game, with its own buttons beside the title. */
export const sample: Sample = async ({ login }) => {
  await login();
  Host.onMiniGame = true;
};
