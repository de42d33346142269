import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { HangBattleMgr } from './HangBattleMgr';
import { HangModule } from './HangModule';
import { HangMsg } from './HangMsg';
import './HangNetCmd';

export function register(): void {
  EnterGameSteps.fill({ startIdleBattle: () => void HangBattleMgr.ins.start() });
}

export const entry: FeatureEntry = {
  menuEvents(events) {
    events.reg(HangModule.ins, HangMsg.ATTACK_END);
  },
};
