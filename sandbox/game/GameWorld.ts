import { ZlibAnalyzer } from '#net/codec/ZlibAnalyzer';
import { SystemModuleIdx } from '#net/protocol/SystemModuleIdx';
import { CAST, FELLOWS } from '../cast/cast';
import { playerIdOf, serverIdOf, stagesOf, uidOf } from './accounts';
import { type AnyFeature, FeatureIndex } from './FeatureIndex';
import { faults } from './faults';
import type { Happening } from './feature';
import { Player } from './Player';
import type { PlayerLine } from './PlayerLine';
import { protocolDescription } from './serverTypes';
import { DAY_MS, WorldClock } from './WorldClock';

/**
 * What goes wrong with the next such command. `request`: the line breaks before it is carried out. `reply`: the line
 * breaks afterwards, and the answer is lost. `silence` and `refusal`: it isn't carried out, and no answer comes, or an
 * error. `late`: it is carried out, and the answer comes when nobody waits for it any more.
 */
export interface LineCut {
  module: number;
  command: number;
  at: 'request' | 'reply' | 'silence' | 'refusal' | 'late';
}

/** Everything that the local game server knows. It lasts as long as the process. */
export class GameWorld {
  openedAt = 0;
  readonly features: FeatureIndex;
  readonly lines = new Set<PlayerLine>();
  /** Breaks that are still to come; each happens once. */
  readonly cuts: LineCut[] = [];
  /** The protocol description as it is sent. */
  readonly description: Uint8Array;
  readonly descriptionBytes: Uint8Array;
  private clock!: WorldClock;
  private readonly players = new Map<string, Player>();
  /** The players who have logged in at least once. */
  private readonly arrived = new Set<Player>();
  private readonly sharedStates = new Map<unknown, unknown>();

  constructor(features: Iterable<AnyFeature>) {
    this.features = new FeatureIndex(features);
    this.descriptionBytes = protocolDescription().toBytes();
    this.description = ZlibAnalyzer.compressData(this.descriptionBytes);
    this.reset();
  }

  /** Makes the world new: no roles, no lines, no breaks and no jobs to come. Its time is what `source` says. */
  reset(source: () => number = Date.now): void {
    this.cutLines();
    this.players.clear();
    this.arrived.clear();
    this.sharedStates.clear();
    this.cuts.length = 0;
    this.clock = new WorldClock(source);
    this.openedAt = this.now() - 3 * DAY_MS;
    this.clock.daily(0, () => this.strike('newDay'));
    this.clock.daily(5, () => this.strike('fiveOClock'));
  }

  /** Milliseconds. Features read no other clock. */
  now(): number {
    return this.clock.now();
  }

  /** Runs the job once, at that time. */
  at(time: number, job: () => void): void {
    this.clock.at(time, job);
  }

  daily(hour: number, job: () => void): void {
    this.clock.daily(hour, job);
  }

  /** Does what has become due. */
  tick(): void {
    if (this.runDue()) this.tellTime();
  }

  /** Turns the clock on for everybody. */
  passTime(byMs: number): void {
    this.clock.turnOn(byMs);
    this.runDue();
    this.tellTime();
  }

  /** What all players have in common, made at the first call. The function is its key: declare it once. */
  shared<State>(create: (world: GameWorld) => State): State {
    if (!this.sharedStates.has(create)) this.sharedStates.set(create, create(this));
    return this.sharedStates.get(create) as State;
  }

  playerOf(account: string): Player | undefined {
    return this.players.get(account);
  }

  /** The roles that have been played; the cast is not among them. */
  allPlayers(): Player[] {
    return [...this.arrived];
  }

  /** The roles of one user on all servers, newest last. */
  playersOf(uid: string): Player[] {
    return [...this.players.values()].filter((player) => uidOf(player.account) === uid);
  }

  /** Names of the cast are taken, too. */
  isNameTaken(name: string): boolean {
    return [...this.players.values(), ...CAST, ...FELLOWS].some((player) => player.name === name);
  }

  createPlayer(account: string, name: string, role: number, stages: readonly string[] = stagesOf(account)): Player {
    const unknown = stages.find((stage) => !this.features.stages.has(stage));
    if (unknown) throw new Error(`Sandbox: no stage "${unknown}"; there are ${[...this.features.stages].join(', ')}`);
    const player = new Player(this, account, playerIdOf(serverIdOf(account), this.players.size + 1), name, role);
    player.stages = new Set(stages);
    this.players.set(account, player);
    return player;
  }

  /** At a role's first login every feature makes its state, and then adds to each stage in turn. */
  welcome(player: Player): void {
    if (this.arrived.has(player)) return;
    this.arrived.add(player);
    for (const feature of this.features.all) player.stateOf(feature);
    for (const stage of player.stages) {
      for (const feature of this.features.all) feature.stages?.[stage]?.(player.stateOf(feature), player);
    }
  }

  /** The login data by module; the features of one module each bring their own fields. */
  loginData(player: Player): Record<number, unknown> {
    const data: Record<number, unknown> = {};
    for (const feature of this.features.all) {
      const state = player.stateOf(feature);
      const own = feature.loginData ? feature.loginData(state, player) : state;
      const others = data[feature.module];
      data[feature.module] = others && own ? { ...others, ...own } : (own ?? others);
    }
    return data;
  }

  tell(player: Player, happening: Happening): void {
    for (const feature of this.features.all) feature.hears?.(player.stateOf(feature), happening, player);
  }

  tellPresence(player: Player, isHere: boolean): void {
    for (const feature of this.features.all) feature.presence?.(player.stateOf(feature), isHere, player);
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

  private runDue(): boolean {
    return this.clock.runDue((cause) => faults.report(new Error(`Sandbox: a job failed: ${cause}`, { cause })));
  }

  private strike(hook: 'newDay' | 'fiveOClock'): void {
    for (const player of this.arrived) {
      for (const feature of this.features.all) feature[hook]?.(player.stateOf(feature), player);
    }
  }

  private tellTime(): void {
    for (const player of this.arrived)
      player.push(SystemModuleIdx.MODULE, SystemModuleIdx.PUSH_SYSTEM_TIME, this.now());
  }
}
