import { PrivilegedSettingLO } from '#tables/shop/PrivilegedSettingLO';
import { unarmedFighter } from '../battles/playerFighter';
import { ErrorCode } from './errorCodes';
import { type Feature, refuse } from './feature';
import type { GameWorld } from './GameWorld';
import type { PlayerLine } from './PlayerLine';
import {
  type Amount,
  amountsOf,
  type CostAndReward,
  type CostItemResult,
  type RewardResult,
  type Things,
} from './records';
import { Wallet } from './Wallet';

/** One role on the local server, with what each feature keeps of it. */
export class Player {
  readonly wallet = new Wallet();
  line: PlayerLine | null = null;
  /** "<module>-<command>" of the request that is being answered. */
  source = '';
  /** Milliseconds; the server refuses the login until then. */
  bannedUntil = 0;
  /** Milliseconds. */
  loggedInAt = 0;
  /** Milliseconds: the end of the visit before this one. */
  leftAt = 0;
  /** Milliseconds; a stage may make the player's server older or younger. */
  serverOpenedAt: number;
  /** The player's realm, whose badge stands before the name. */
  realm = 1;
  /** Whether conditions are skipped: a tester has asked for it, and the client no longer asks for them either. */
  skipsConditions = false;
  /** The stages in which the role began. */
  stages: ReadonlySet<string> = new Set();
  private readonly states = new Map<object, unknown>();

  constructor(
    readonly world: GameWorld,
    readonly account: string,
    /** Decimal text: it has more digits than a number holds. */
    readonly id: string,
    public name: string,
    public role: number,
  ) {
    this.serverOpenedAt = world.openedAt;
  }

  stateOf<State>(feature: Feature<State>): State {
    if (!this.states.has(feature)) this.states.set(feature, feature.state?.(this));
    return this.states.get(feature) as State;
  }

  /** Whether some feature keeps things of this type. */
  canHold(type: string): boolean {
    return type === 'CURRENCY' || this.world.features.holding(type) !== undefined;
  }

  /** Gives things and returns their records: put them into the reply, directly or one level deep. */
  give(things: Things, times = 1): RewardResult[] {
    return this.piecesOf(things, times).map(({ type, code, amount }) => {
      const feature = this.world.features.holding(type);
      const mail = feature?.holds?.[type]?.mails?.(this.stateOf(feature), code, this) ?? false;
      const contents = mail ? null : this.change(type, code, amount);
      return { _cls_: 'reward.model.RewardResult', type, code, amount, mail, contents, source: this.source };
    });
  }

  /** Takes all of it, or refuses the request when something is missing. All features hear what was spent. */
  take(things: Things, times = 1): CostItemResult[] {
    const taken = this.stake(things, times);
    for (const { type, code, amount } of taken) this.tell(`SPEND_${type}_${code}`, Math.abs(amount));
    return taken;
  }

  /** As `take`, for a price that may come back. The feature that keeps it in the end tells that it was spent. */
  stake(things: Things, times = 1): CostItemResult[] {
    const taken: CostItemResult[] = [];
    try {
      for (const { type, code, amount } of this.piecesOf(things, times)) {
        const contents = this.change(type, code, -amount);
        taken.push({ _cls_: 'cost.model.CostItemResult', type, code, amount, contents });
      }
    } catch (error) {
      this.give(taken);
      throw error;
    }
    return taken;
  }

  /** The usual reply of a purchase or an exchange. */
  trade(costs: Things, rewards: Things, times = 1): CostAndReward {
    return { _cls_: 'cost.model.CostAndReward', costs: this.take(costs, times), rewards: this.give(rewards, times) };
  }

  /** The fight power, as the player's own client counts it. */
  get fight(): number {
    return unarmedFighter(this).units[0].unitModelInfo.fight;
  }

  /** What all features together grant of that privilege now; of one with targets, for that one. */
  privilege(type: string, target?: number | string): number {
    return this.world.features.all
      .flatMap((feature) => feature.privileges?.(this.stateOf(feature), this) ?? [])
      .flatMap((id) => PrivilegedSettingLO.get(id)?.effects ?? [])
      .filter((effect) => effect.type === type && (target === undefined || effect.target === `${target}`))
      .reduce((sum, { value }) => sum + Number(value), 0);
  }

  /** Tells all features that the player has done something, and how many times. */
  tell(what: string, amount = 1): void {
    this.world.tell(this, { what, amount, isReached: false });
  }

  /** Tells all features how far the player has come: a level, a floor, a number of things owned. */
  tellReached(what: string, height: number): void {
    this.world.tell(this, { what, amount: height, isReached: true });
  }

  /** Sent only while the player is in the game. */
  push(module: number, command: number, value: unknown): void {
    this.line?.push(module, command, value);
  }

  private piecesOf(things: Things, times: number): Amount[] {
    return amountsOf(things, times).flatMap((thing) => {
      // The request has left out its count.
      if (Number.isNaN(thing.amount)) refuse(ErrorCode.NOT_ENOUGH);
      const rule = this.world.features.holding(thing.type)?.holds?.[thing.type]?.isOneByOne;
      const isOneByOne = typeof rule === 'function' ? rule(thing.code) : rule;
      return isOneByOne ? Array.from({ length: thing.amount }, () => ({ ...thing, amount: 1 })) : thing;
    });
  }

  private change(type: string, code: number, amount: number): unknown {
    if (type === 'CURRENCY') {
      const contents = this.wallet.change(code, amount);
      return contents === null && amount < 0 ? refuse(ErrorCode.NOT_ENOUGH) : contents;
    }
    const feature = this.world.features.holding(type);
    if (!feature) throw new Error(`Sandbox: no feature holds ${type}; add it to "holds" of the feature that does`);
    const contents = feature.holds?.[type]?.change(this.stateOf(feature), code, amount, this);
    return contents === null ? refuse(ErrorCode.NOT_ENOUGH) : contents;
  }
}
