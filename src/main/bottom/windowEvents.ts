import { WindowMgr } from '#ui/layers/WindowMgr';

/** Something has come onto the screen or has left it. */
export const WINDOW_EVENTS = [WindowMgr.OPEN_DIALOG, WindowMgr.CLOSE_DIALOG, WindowMgr.OPEN_FULL, WindowMgr.CLOSE_FULL];
