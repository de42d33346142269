import { ErrorHook } from '#framework/core/ErrorHook';
import { hostConsole } from '#framework/core/hostConsole';
import { collectFailures } from '../../failures';
import { Monkey } from './Monkey';

const [seed = 1, gestures = 1000] = process.argv.slice(2).map(Number);

collectFailures();
hostConsole.log = () => {};
process.on('unhandledRejection', (error) => ErrorHook.report(error, 'promise'));

const monkey = new Monkey(seed);
const wrong = await monkey.play(gestures).catch((error: Error) => [error.stack ?? String(error)]);
const report = wrong.length
  ? `✗ seed ${seed}, after ${monkey.done.length} gestures\n${wrong.join('\n')}\n\n${monkey.lastGestures()}\n`
  : `✓ seed ${seed}: ${gestures} gestures, and the client holds what the server does\n`;
process.stdout.write(report, () => process.exit(wrong.length ? 1 : 0));
