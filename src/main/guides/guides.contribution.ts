import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { UIHooks } from '#ui/UIHooks';
import type { FeatureEntry } from '../FeatureEntry';
import { GuideMgr } from './GuideMgr';
import { GuideTaskModel } from './GuideTaskModel';
import {
  BoundaryBreakBackGuide,
  BoundaryBreakGuide,
  ClickTaskGuide,
  MainBackGuide,
  MissionTaskGuide,
  TaskWindowGuide,
} from './taskGuides';

export const entry: FeatureEntry = {
  guides(r) {
    r.reg({ ClickTaskGuide, BoundaryBreakGuide });
    r.regMainOnly({ TaskWindowGuide, MainBackGuide, BoundaryBreakBackGuide });
    r.regOnDemandOnly({ MissionTaskGuide });
  },
};

export function register(): void {
  UIHooks.checkGuide = () => GuideMgr.ins.delayUpDis();
  EnterGameSteps.fill({ checkGuide: () => GuideTaskModel.ins.update() });
}
