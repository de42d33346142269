import { Host } from '#engine/host/Host';
import { HostPage } from '#engine/host/HostPage';

/** Lets a last request leave the page. */
const PAGE_DELAY_MS = 200;

/** Starts the client afresh: every new login begins with it. */
export function reloadGame(): void {
  if (Host.onNative || Host.onMiniGame) HostPage.reload();
  // The game's own timer may be standing.
  else setTimeout(() => HostPage.reload(), PAGE_DELAY_MS);
}
