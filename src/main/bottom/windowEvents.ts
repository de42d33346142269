import { WindowMgr } from '#ui/layers/WindowMgr';

/** Events after which something has been opened or closed on the screen. */
export const WINDOW_EVENTS = [WindowMgr.OPEN_DIALOG, WindowMgr.CLOSE_DIALOG, WindowMgr.OPEN_FULL, WindowMgr.CLOSE_FULL];
