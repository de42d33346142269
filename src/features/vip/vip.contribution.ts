import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { VipCustomerMgr } from './VipCustomerMgr';
import './VipModule';
import './VipNetCmd';
import './VipExpRewardParser';

export function register(): void {
  EnterGameSteps.fill({ prepareVipService: () => VipCustomerMgr.ins.init() });
}
