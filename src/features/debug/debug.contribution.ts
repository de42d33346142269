import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import './GmNetCmd';
import { DebugFloatBtn } from './DebugFloatBtn';

/** Nothing of the tools may be imported here: see `DebugFloatBtn`. */
export function register(): void {
  EnterGameSteps.fill({ openDebugButton: () => DebugFloatBtn.openUI() });
}
