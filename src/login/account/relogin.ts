import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { askUntilAnswered } from '../flow/askUntilAnswered';
import { LoginModel } from '../servers/LoginModel';
import { AccountNetCmd } from './AccountNetCmd';

/**
 * The line is back: the server has to know the player again, and the models get fresh data. Before the
 * first login information the login itself goes on over the new line.
 */
export async function relogin(): Promise<void> {
  const account = AccountNetCmd.ins;
  // A line that breaks again on the way back asks again by itself.
  if (account.isReturning || !LoginModel.ins.hasAccout || !ModuleMgr.ins.isInit) return;
  account.isReturning = true;
  await askUntilAnswered(comeBack).finally(() => {
    account.isReturning = false;
  });
}

async function comeBack(): Promise<void> {
  if (await AccountNetCmd.ins.relogin()) await AccountNetCmd.ins.getLoginInfo(true);
}
