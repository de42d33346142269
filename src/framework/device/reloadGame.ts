import { Host } from '#engine/host/Host';
import { HostPage } from '#engine/host/HostPage';

/** Time for a last request to be sent before the page is loaded again. */
const PAGE_DELAY_MS = 200;

/** Restarts the client. Every new login starts with this. */
export function reloadGame(): void {
  if (Host.onNative || Host.onMiniGame) HostPage.reload();
  // A timer of the host, as the game's own may be stopped.
  else setTimeout(() => HostPage.reload(), PAGE_DELAY_MS);
}
