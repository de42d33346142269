import './menus/ConditionOpenEventBtn';
import './menus/MainSideMenuBar';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { LoginInfoSteps } from '#login/account/LoginInfoSteps';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { BackpackWin } from '#model/bag/view/BackpackWin';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { SystemModule } from '#model/system/SystemModule';
import { SystemMsg } from '#model/system/SystemMsg';
import type { FeatureEntry } from './FeatureEntry';
import { GameplayListScene } from './hubs/GameplayListScene';
import { MainCultivateEnterScene } from './hubs/MainCultivateEnterScene';
import { MainUIMgrImpl } from './opening/MainUIMgrImpl';
import { RedPointTreeReg } from './opening/RedPointTreeReg';
import { FeaturesPreviewBtn } from './preview/FeaturesPreviewBtn';
import { FeaturesPreviewModule } from './preview/FeaturesPreviewModule';
import { FeaturesPreviewMsg } from './preview/FeaturesPreviewMsg';
import { FeaturesPreviewWin } from './preview/FeaturesPreviewWin';
import { MainScene } from './scene/MainScene';
import { TopClickScene } from './touch/TopClickScene';
import { FunctionOnMgr } from './unlock/FunctionOnMgr';

export const entry: FeatureEntry = {
  opens(r) {
    r.regOpenView(UiId.MAIN_ENTER, MainScene);
    r.regOpenView(UiId.CULTIVATE_ENTER, MainCultivateEnterScene);
    r.regOpenView(UiId.GAMEPLAY_LIST, GameplayListScene);
    r.regOpenView(UiId.FEATURES_PREVIEW, FeaturesPreviewWin);
    r.regOpenView(UiId.BACKPACK, BackpackWin);
    for (const tab of [UiId.ITEM_BACKPACK, UiId.EQUIP_BACKPACK, UiId.MNEMONIC_BACKPACK]) {
      r.regOpenView(tab, BackpackWin, undefined, tab);
    }
  },
  buttons(r) {
    r.regComponent(UiId.FEATURES_PREVIEW, FeaturesPreviewBtn);
  },
  menuEvents(r) {
    r.reg(FeaturesPreviewModule.ins, FeaturesPreviewMsg.FEATURES_PREVIEW_UPDATE);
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
  EnterGameSteps.fill({
    noteOpenFunctions: () => FunctionOnMgr.ins.checkOpened(),
    openMainScene: () => MainScene.openUI(),
    openClickLayer: () => TopClickScene.openUI(),
  });
}
