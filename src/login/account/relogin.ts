import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { askUntilAnswered } from '../flow/askUntilAnswered';
import { LoginModel } from '../servers/LoginModel';
import { AccountNetCmd } from './AccountNetCmd';

/**
 * Logs the player in again when a lost line is back, and gives the models fresh data. If the first login information
 * has not come yet, the login itself goes on over the new line.
 */
export async function relogin(): Promise<void> {
  const account = AccountNetCmd.ins;
  // If the line breaks again during this, `askUntilAnswered` repeats the questions.
  if (account.isReturning || !LoginModel.ins.hasAccout || !ModuleMgr.ins.isInit) return;
  account.isReturning = true;
  await askUntilAnswered(comeBack).finally(() => {
    account.isReturning = false;
  });
}

async function comeBack(): Promise<void> {
  if (await AccountNetCmd.ins.relogin()) await AccountNetCmd.ins.getLoginInfo(true);
}
