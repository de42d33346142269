/** An account is "uid.agent_server". The uid may hold dots, and ends in the stages that the address asks for. */
const STAGE_MARK = '~';

/** A player who creates a role on this server finds the whole game open. */
export const VETERAN_SERVER = 2;

const SERVER_BITS = 40n;
/** Ids of the real servers are as long; the client reads the server's number from them. */
const FIRST_ID = 1n << 60n;

export function playerIdOf(serverId: number, serial: number): string {
  return String(FIRST_ID + (BigInt(serverId) << SERVER_BITS) + BigInt(serial));
}

export function uidOf(account: string): string {
  return account.slice(0, account.lastIndexOf('.'));
}

export function serverIdOf(account: string): number {
  return Number(account.slice(account.lastIndexOf('_') + 1)) || 0;
}

/** Other stages make another user, so the roles of both stay as they were left. */
export function uidInStages(uid: string, stages: readonly string[]): string {
  return [uid.split(STAGE_MARK)[0], ...stages].join(STAGE_MARK);
}

export function stagesOf(account: string): string[] {
  const asked = uidOf(account).split(STAGE_MARK).slice(1);
  return serverIdOf(account) === VETERAN_SERVER ? ['veteran', ...asked] : asked;
}
