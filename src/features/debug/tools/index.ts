import { registerDebugCommands } from './DebugCommands';

/** The developer tools as a file of their own, which the client loads when they are asked for. */
registerDebugCommands();

export { DebugWin } from './view/DebugWin';
