import { MainUIMgr } from '#framework/MainUIMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import type { BtnModifier } from './BaseMainBtn';
import { MainStorageDrawerView } from './MainStorageDrawerView';

/** The children of a box come out in a drawer. A button that shows its only open child opens that. */
export const storage: BtnModifier = {
  onClick({ btnIns }) {
    const [first, second] = btnIns.getOpenFunctions();
    if (first && !second) MainUIMgr.ins.openFun(first.id);
    else void TipsMgr.show(btnIns, MainStorageDrawerView, btnIns.uiid);
  },
};
