import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { view } from '../layout/pieces';
import { CommonFramView } from './CommonFramView';

/** The base of a window that is nothing but a frame with tabs. Its field `comView` takes them. */
export const tabbedWindow = (h: number) =>
  bind(CBaseWin, { comView: view(() => CommonFramView, { h }) }, { frame: 'none' });
