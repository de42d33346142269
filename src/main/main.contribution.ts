import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { LoginInfoSteps } from '#login/account/LoginInfoSteps';
import { BackpackWin } from '#model/bag/view/BackpackWin';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import type { FeatureEntry } from './FeatureEntry';
import { MainUIMgrImpl } from './opening/MainUIMgrImpl';
import { RedPointTreeReg } from './opening/RedPointTreeReg';

export const entry: FeatureEntry = {
  opens(r) {
    r.regOpenView(UiId.BACKPACK, BackpackWin);
    for (const tab of [UiId.ITEM_BACKPACK, UiId.EQUIP_BACKPACK, UiId.MNEMONIC_BACKPACK]) {
      r.regOpenView(tab, BackpackWin, undefined, tab);
    }
  },
  menuEvents(r) {
    r.reg(PlayerModule.ins, PlayerMsg.PLAYER_LEVEL_CHANGE);
    r.reg(SystemModule.ins, SystemMsg.ZERO_EVENT);
  },
};

export function register(): void {
  LoginInfoSteps.fill({
    registerRedPoints: () => RedPointTreeReg.ins.registerRedPoint(),
    installFunctions: () => {
      MainUIMgr.CLS = MainUIMgrImpl;
    },
    initFunctions: MainUIMgrImpl.init,
  });
}
