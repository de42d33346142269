import { AccountModuleIdx } from '#net/protocol/AccountModuleIdx';
import { feature } from '../game/feature';

/** The login itself is answered by the game server; this is the account's part of the login data. */
export default feature({
  module: AccountModuleIdx.MODULE,
  state: ({ world }) => ({ createdOn: world.now() }),
  loginData: ({ createdOn }, { world }) => ({ createdOn, loginOn: world.now() }),
});
