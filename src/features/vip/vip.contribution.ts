import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import { VipCustomerMgr } from './VipCustomerMgr';
import './VipModule';
import './VipNetCmd';

export function register(): void {
  EnterGameSteps.fill({ prepareVipService: () => VipCustomerMgr.ins.init() });
}
