import { ErrorHook } from '#framework/core/ErrorHook';
import { hostConsole } from '#framework/core/hostConsole';
import { StringUtil } from '#framework/StringUtil';
import { drawFromSeed } from '../../drawFromSeed';
import { collectFailures } from '../../failures';
import { WeekPlayer } from './WeekPlayer';

const [days = '7', stage = 'new', seed = '1'] = process.argv.slice(2);

collectFailures();
hostConsole.log = () => {};
process.on('unhandledRejection', (error) => ErrorHook.report(error, 'promise'));
drawFromSeed(Number(seed));

const print = (cells: readonly unknown[]) =>
  process.stdout.write(`${cells.map((cell) => `${cell}`.padStart(8)).join('')}\n`);

const note = (what: string, names: readonly string[]) =>
  process.stdout.write(`${' '.repeat(10)}${what}: ${names.join(', ') || '-'}\n`);

const player = new WeekPlayer(stage);
let day = 0;
let faults = 0;
print(['day', 'level', 'power', 'block', 'lost', 'minutes', 'busy']);
for await (const { level, fight, block, bossesLost, minutes, busyMinutes, opened, errors } of player.days(
  Number(days),
)) {
  print([++day, level, StringUtil.num2Wan(fight), block, bossesLost, minutes, busyMinutes]);
  if (opened.length) note('opened', opened);
  for (const error of errors) process.stdout.write(`✗ ${error}\n`);
  faults += errors.length;
}
note('piling up', player.goods.pilingUp());
note('lacking', player.goods.lacking());
process.stdout.write('', () => process.exit(faults ? 1 : 0));
