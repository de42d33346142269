import { CBaseWin } from '../base/CBaseWin';
import { bind } from '../layout/bind';
import { view } from '../layout/pieces';
import { CommonFramView } from './CommonFramView';

/** Base of a window that is only a frame with tabs. The tabs are set on `comView`. */
export const tabbedWindow = (h: number) =>
  bind(CBaseWin, { comView: view(() => CommonFramView, { h }) }, { frame: 'none' });
