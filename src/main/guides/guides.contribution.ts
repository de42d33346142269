import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { UIHooks } from '#ui/UIHooks';
import { GuideMgr } from './GuideMgr';
import { GuideTaskModel } from './GuideTaskModel';

export function register(): void {
  UIHooks.checkGuide = () => GuideMgr.ins.delayUpDis();
  EnterGameSteps.fill({ checkGuide: () => GuideTaskModel.ins.update() });
}
