import { ZlibAnalyzer } from '#net/codec/ZlibAnalyzer';
import type { Feature, Happening } from './feature';
import { Player } from './Player';
import type { PlayerLine } from './PlayerLine';
import { protocolDescription } from './serverTypes';

// biome-ignore lint/suspicious/noExplicitAny: features of every state
type AnyFeature = Feature<any>;

/**
 * Where the line is to break: when the command arrives, or when its answer, already decided, would go out.
 * With `silence` it stays, and no answer ever comes.
 */
export interface LineCut {
  module: number;
  command: number;
  at: 'request' | 'reply' | 'silence';
}

const SERVER_BITS = 40n;
/** Ids of the real servers are as long; the client reads the server's number from them. */
const FIRST_ID = 1n << 60n;

/** Everything that the local game server knows. It lasts as long as the process. */
export class GameWorld {
  readonly openedAt = Date.now() - 3 * 86_400_000;
  readonly lines = new Set<PlayerLine>();
  /** Breaks that are still to come; each happens once. */
  readonly cuts: LineCut[] = [];
  /** The protocol description as it is sent. */
  readonly description: Uint8Array;
  readonly descriptionBytes: Uint8Array;
  private readonly features = new Map<number, AnyFeature>();
  private readonly holders = new Map<string, AnyFeature>();
  private readonly players = new Map<string, Player>();

  constructor(features: Iterable<AnyFeature>) {
    for (const feature of features) {
      if (this.features.has(feature.module)) throw new Error(`Sandbox: two features answer module ${feature.module}`);
      this.features.set(feature.module, feature);
      for (const type of Object.keys(feature.holds ?? {})) this.holders.set(type, feature);
    }
    this.descriptionBytes = protocolDescription().toBytes();
    this.description = ZlibAnalyzer.compressData(this.descriptionBytes);
  }

  /** As new: no roles, no lines, no breaks to come. */
  reset(): void {
    this.cutLines();
    this.players.clear();
    this.cuts.length = 0;
  }

  featureOf(module: number): AnyFeature | undefined {
    return this.features.get(module);
  }

  isHeld(rewardType: string): boolean {
    return this.holders.has(rewardType);
  }

  holderOf(rewardType: string): AnyFeature {
    const feature = this.holders.get(rewardType);
    if (!feature)
      throw new Error(`Sandbox: no feature holds ${rewardType}; add it to "holds" of the feature that does`);
    return feature;
  }

  playerOf(account: string): Player | undefined {
    return this.players.get(account);
  }

  /** The roles of one user on all servers, newest last. */
  playersOf(uid: string): Player[] {
    return [...this.players.values()].filter((player) => uidOf(player.account) === uid);
  }

  isNameTaken(name: string): boolean {
    return [...this.players.values()].some((player) => player.name === name);
  }

  createPlayer(account: string, name: string, role: number): Player {
    const id = FIRST_ID + (BigInt(serverIdOf(account)) << SERVER_BITS) + BigInt(this.players.size + 1);
    const player = new Player(this, account, String(id), name, role);
    this.players.set(account, player);
    return player;
  }

  /** The login data of all features, by module. */
  loginData(player: Player): Record<number, unknown> {
    const data: Record<number, unknown> = {};
    // One feature's new state may add to another's, as its tasks do.
    for (const feature of this.features.values()) player.stateOf(feature);
    for (const feature of this.features.values()) {
      const state = player.stateOf(feature);
      data[feature.module] = feature.loginData ? feature.loginData(state, player) : state;
    }
    return data;
  }

  tell(player: Player, happening: Happening): void {
    for (const feature of this.features.values()) feature.hears?.(player.stateOf(feature), happening, player);
  }

  /** Breaks every open line, as a lost network does. */
  cutLines(): void {
    for (const line of [...this.lines]) line.cut();
  }

  /** Whether the line breaks here; asked once per place. */
  takeCut(module: number, command: number, at: LineCut['at']): boolean {
    const index = this.cuts.findIndex((cut) => cut.module === module && cut.command === command && cut.at === at);
    if (index < 0) return false;
    this.cuts.splice(index, 1);
    return true;
  }
}

/** "uid.agent_server", where the uid itself may hold dots. */
export function uidOf(account: string): string {
  return account.slice(0, account.lastIndexOf('.'));
}

export function serverIdOf(account: string): number {
  return Number(account.slice(account.lastIndexOf('_') + 1)) || 0;
}
