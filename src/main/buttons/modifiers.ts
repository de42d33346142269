import { MainUIMgr } from '#framework/MainUIMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { BtnModifier } from './BaseMainBtn';
import { MainStorageDrawerView } from './MainStorageDrawerView';

/** Opens a drawer with the children of a box. If only one child is open, it is opened itself. */
export const storage: BtnModifier = {
  onClick({ btnIns }) {
    const [first, second] = btnIns.getOpenFunctions();
    if (first && !second) MainUIMgr.ins.openFun(first.id);
    else void TipsMgr.show(btnIns, MainStorageDrawerView, btnIns.uiid);
  },
};
