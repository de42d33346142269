import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { LoginLoads } from '#login/flow/LoginLoads';
import type { FeatureEntry } from '#main/FeatureEntry';
import { HangBattleMgr } from './HangBattleMgr';
import { HangModule } from './HangModule';
import { HangMsg } from './HangMsg';
import './HangNetCmd';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import { hangConditions } from './conditions';

export function register(): void {
  ConditionMgr.register(hangConditions);
  LoginLoads.add('ahead', 'landscape', () => HangBattleMgr.ins.preLoadLikelyMap());
  EnterGameSteps.fill({ startIdleBattle: () => HangBattleMgr.ins.start() });
}

export const entry: FeatureEntry = {
  menuEvents(events) {
    events.reg(HangModule.ins, HangMsg.ATTACK_END);
  },
};
