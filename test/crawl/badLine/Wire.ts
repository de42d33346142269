import { inspect } from 'node:util';
import { RequestFrame } from '#net/codec/RequestFrame';
import { SocketConnection } from '#net/SocketConnection';
import { type ServerSocket, world } from '#sandbox/game/acceptPlayer';
import { game } from '../../driver/GameDriver';
import { acceptThrough } from '../acceptThrough';
import { type Command, spendingCommand, VIDEO_WATCHED } from './commands';

export interface SentRequest {
  command: Command;
  /** The activity that is meant, as all activities share their commands. */
  activityId?: number;
  /** The world's time. */
  at: number;
}

/** Stands between client and world: notes the spending requests that pass, and can be slow. */
export class Wire {
  /** The spending requests that have passed. Empty it before the ones that are of interest. */
  readonly sent: SentRequest[] = [];
  private isRefusing = false;
  private slowFrom: Command | undefined;
  private readonly held: { command: Command | undefined; deliver: () => void }[] = [];

  readonly accept = (socket: ServerSocket): void =>
    acceptThrough(socket, (message, deliver) => this.carry(message, deliver));

  get heldCount(): number {
    return this.held.length;
  }

  get hasSentVideo(): boolean {
    return this.sent.some(({ command }) => command.name === VIDEO_WATCHED);
  }

  hasSent(command: Command): boolean {
    return this.sent.some((each) => each.command === command);
  }

  /** Has the server refuse whatever spends while the job runs, so that its role stays as it is. */
  async refusingAll<Result>(job: () => Promise<Result>): Promise<Result> {
    this.isRefusing = true;
    return job().finally(() => {
      this.isRefusing = false;
    });
  }

  /** The next request of this command waits until `release`, and so does all that follows it. */
  slowDownAt(command: Command): void {
    this.slowFrom = command;
  }

  /** Delivers what waits. Gives the spending commands, beyond the first `expected` requests, that changed the role. */
  release(expected = Infinity): Command[] {
    this.slowFrom = undefined;
    return this.held.splice(0).flatMap(({ command, deliver }, index) => {
      const before = command && index >= expected ? roleOnServer() : undefined;
      deliver();
      return command && before && before !== roleOnServer() ? [command] : [];
    });
  }

  private carry(message: Uint8Array, deliver: () => void): void {
    const request = RequestFrame.read(message);
    const command = request ? spendingCommand(request.head.module, request.head.command) : undefined;
    if (request && command) {
      const args = SocketConnection.transfer.decode(request.payload) as Pick<SentRequest, 'activityId'> | null;
      this.sent.push({ command, activityId: args?.activityId, at: world.now() });
      if (this.isRefusing) world.cuts.push({ ...command, at: 'refusal' });
    }
    if (this.held.length || (command && command === this.slowFrom)) this.held.push({ command, deliver });
    else deliver();
  }
}

function roleOnServer(): string {
  const { player } = game;
  const states = world.features.all.map((feature) => player.stateOf(feature));
  return inspect([player.wallet, states], { depth: 8, maxArrayLength: null, compact: true, breakLength: Infinity });
}
