import { ModuleMgr } from '#framework/ModuleMgr';
import { LoginModel } from '../servers/LoginModel';
import { AccountNetCmd } from './AccountNetCmd';
import { showRefusedLogin } from './refusedLogin';

/**
 * The line is back: the server has to know the player again, and the models get fresh data. Before the
 * first login information the login itself goes on over the new line.
 */
export async function relogin(): Promise<void> {
  if (!LoginModel.ins.hasAccout || !ModuleMgr.ins.isInit) return;
  const reply = await AccountNetCmd.ins.relogin();
  if (!reply) return;
  if (reply.code === 0) await AccountNetCmd.ins.getLoginInfo(true);
  else showRefusedLogin(reply);
}
