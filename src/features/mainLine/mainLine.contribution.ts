import { BattleType } from '#battle/sim/data/BattleType';
import { BattleResultRegistry } from '#battle/view/results/BattleResultRegistry';
import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { MainPlace } from '#main/scene/MainPlace';
import './boss/MainLineMaxQualityDetailTips';
import { BattleAddSpeedGuide, BattleAngerGuide, HangBattleBossGuide, HangSweepGuide, VerntureGuide } from './guides';
import { HangMgr } from './HangMgr';
import { HangSweepWin } from './income/HangSweepWin';
import { HangResultConfig } from './result/HangResultConfig';
import './stages/HangChapterIntroScene';
import { MainlinePassScene } from './stages/MainlinePassScene';
import { HangAutoBossBtn } from './widgets/HangAutoBossBtn';
import { HangBarView } from './widgets/HangBarView';
import { HangBossBtn } from './widgets/HangBossBtn';

export function register(): void {
  BattleResultRegistry.ins.register(BattleType.HANG.name, new HangResultConfig());
  EnterGameSteps.fill({ openOfflineReward: (onDone) => HangMgr.ins.openOfflineIdleReward(onDone) });
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.MAINLINE_PASS_ENTER, MainlinePassScene);
    registry.regOpenView(UiId.HANG_SWEEP, HangSweepWin);
  },
  widgets(widgets) {
    widgets.add(HangBarView, MainPlace.hangBar);
    widgets.add(HangBossBtn, MainPlace.bossBtn);
    widgets.add(HangAutoBossBtn, MainPlace.autoBossBtn);
  },
  guides(registry) {
    registry.reg({ HangBattleBossGuide, HangSweepGuide, VerntureGuide });
    registry.regMainOnly({ BattleAddSpeedGuide, BattleAngerGuide });
  },
};
