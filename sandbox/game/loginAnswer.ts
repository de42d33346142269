import { md5 } from 'js-md5';
import type { AnyCommands, ArgsOf } from '#framework/requests/Commands';
import { dayStartOf } from '#framework/time/midnights';
import { AccountModuleIdx } from '#net/protocol/AccountModuleIdx';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { uidOf } from './accounts';
import { ErrorCode } from './errorCodes';
import { bare } from './feature';
import { LOGIN_SALT } from './loginSalt';
import type { PlayerLine } from './PlayerLine';
import { randomName } from './randomName';
import { result } from './records';

/** What the client sent: a record, or nothing. */
type Args = ArgsOf<AnyCommands[number]>;
type LoginAnswer = (line: PlayerLine, args: Args) => unknown;

const ACCOUNT: Record<number, LoginAnswer> = {
  [AccountModuleIdx.COMMAND_CHECK_ACCOUNT]: ({ world }, { account }) => bare(world.playerOf(account) !== undefined),
  [AccountModuleIdx.COMMAND_RANDOM_NAME]: ({ world }) => bare(randomName((name) => world.isNameTaken(name))),
  [AccountModuleIdx.COMMAND_CREATE]({ world }, { account, name, role }) {
    const known = world.playerOf(account);
    if (known) return result(ErrorCode.ACCOUNT_EXISTS, { id: known.id, name: known.name });
    if (world.isNameTaken(name)) return result(ErrorCode.NAME_TAKEN);
    const player = world.createPlayer(account, name, role);
    return result(0, { id: player.id, name: player.name });
  },
  [AccountModuleIdx.COMMAND_LOGIN]: logIn,
  [AccountModuleIdx.COMMAND_RELOGIN]: logIn,
  [AccountModuleIdx.COMMAND_LOGIN_INFO](line) {
    const { world, player } = line;
    if (!player) return result(ErrorCode.NO_ROLE);
    line.keepNews();
    const wallet = { currencyMap: player.wallet.currencyMap };
    return result(0, { content: world.loginData(player), worldLevel: 30, wallet });
  },
  [AccountModuleIdx.COMMAND_LOGIN_COMPLETE](line) {
    line.enterGame();
    return result(0);
  },
};

/** Answers what can be asked before a player is in the game. Undefined: a feature has to answer. */
export function loginAnswer(line: PlayerLine, module: number, command: number, args: Args): unknown {
  if (module === SystemModuleIdx.MODULE && command === SystemModuleIdx.REQUEST_DESCRIPTION) {
    return line.world.description;
  }
  return module === AccountModuleIdx.MODULE ? ACCOUNT[command]?.(line, args ?? {}) : undefined;
}

function logIn(line: PlayerLine, { account, timestamp, key }: Args): unknown {
  if (key !== md5(`${uidOf(account)}${timestamp}${LOGIN_SALT}`)) return result(ErrorCode.BAD_SIGNATURE);
  const player = line.world.playerOf(account);
  if (!player) return result(ErrorCode.NO_ROLE);
  if (player.bannedUntil > line.world.now()) return result(ErrorCode.BANNED, { banTime: player.bannedUntil });
  // One device at a time: the other one is told and lets go.
  if (player.line !== line) player.push(AccountModuleIdx.MODULE, AccountModuleIdx.PUSH_ENFORCE_LOGOUT, null);
  line.world.welcome(player);
  const { line: lastLine, leftAt } = player;
  if (lastLine) player.leftAt = line.world.now();
  player.line = line;
  player.loggedInAt = line.world.now();
  line.player = player;
  // For players who are in the game, and for new roles, the daily login is counted when the day begins.
  if (!lastLine && leftAt > 0 && leftAt < dayStartOf(line.world.now())) player.tell('LOGIN');
  return result(0);
}
