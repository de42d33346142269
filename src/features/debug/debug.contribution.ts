import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import './GmNetCmd';
import { registerDebugCommands } from './DebugCommands';
import { DebugFloatBtn } from './view/DebugFloatBtn';

registerDebugCommands();

export function register(): void {
  EnterGameSteps.fill({ openDebugButton: () => DebugFloatBtn.openUI() });
}
