import type { BattleUploadVo } from '#battle/sim/data/BattleRecords';
import type { AnyCommands, ArgsOf, Bare as BareReply, ContentOf } from '#framework/requests/Commands';
import type { AttrSourceType } from '#model/attribute/AttrSourceType';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { Fighter } from '../battles/heroFighter';
import { codeOfText } from './errorCodes';
import type { Player } from './Player';

/**
 * The answer to one command. What it returns is the reply's `content` under code 0. Change `state` for
 * whatever must still hold after the next login.
 */
export type Answer<State, Command = AnyCommands[number]> = (
  state: State,
  args: ArgsOf<Command>,
  player: Player,
) => ContentOf<Command>;

/** Keeps the things of one reward type: gives them to the player or takes them away. */
export interface Holder<State> {
  /** True if every piece has a record of its own. `amount` is then 1 or −1. */
  isOneByOne?: boolean | ((code: number) => boolean);
  /**
   * Adds `amount` of the thing, or takes it when `amount` is negative, and returns the record's `contents`
   * as the client's model reads them. Null: the player has too few.
   */
  change(state: State, code: number, amount: number, player: Player): unknown;
  /** True: there is no room for the thing, and it has been sent by mail instead. */
  mails?(state: State, code: number, player: Player): boolean;
}

/** Something that a player has done or become; tasks count these. */
export interface Happening {
  /** "ARENA_FIGHT", "LEVEL": the `type` of the task events that count it. */
  what: string;
  amount: number;
  /** The amount is no addition but the height that has been reached. */
  isReached: boolean;
}

/** `Commands` is the type that the feature's facade sends by, from its `records.ts`. */
export interface Feature<State, Commands = AnyCommands> {
  /** `MODULE` of the feature's command table. */
  module: number;
  /** The feature's part of a new player's login data. It is kept, changed by answers, and sent again at each login. */
  state?: (player: Player) => State;
  /** What the client gets at a login, if that differs from what is kept. */
  loginData?: (state: State, player: Player) => unknown;
  answers?: { [Command in keyof Commands]?: Answer<State, Commands[Command]> };
  /** Told of everything that any feature tells of the player. */
  hears?: (state: State, happening: Happening, player: Player) => void;
  /** The reward types whose things this feature keeps, by name ("ITEM"). */
  holds?: Record<string, Holder<State>>;
  /** What the feature adds to named stages, once, before the role's first login data. */
  stages?: Record<string, (state: State, player: Player) => void>;
  /** The player has entered the game, or left it. */
  presence?: (state: State, isHere: boolean, player: Player) => void;
  /** At midnight, also for players who are away. */
  newDay?: (state: State, player: Player) => void;
  fiveOClock?: (state: State, player: Player) => void;
  /** What the feature adds to the player's attributes: the same that the client counts for the fight power. */
  attrs?: (state: State, player: Player) => readonly AttrValue[];
  /** Fight power that no attribute brings. */
  extraFight?: (state: State, player: Player) => number;
  /** The name under which the client counts the `attrs`. */
  attrSource?: keyof typeof AttrSourceType;
  /** Rows of `PrivilegedSettingLO` that the feature grants now: the same that the client's model lists. */
  privileges?: (state: State, player: Player) => readonly number[];
  /** Adds skills and comrades to the player's lineup, after the `attrs` of all features. */
  arms?: (state: State, fighter: Fighter, player: Player) => void;
  /** By battle type: what follows from a battle that the client has fought. The result is the verdict's `moduleObj`. */
  battles?: Record<
    string,
    (state: State, outcome: { isWin: boolean; upload: BattleUploadVo }, player: Player) => unknown
  >;
}

/** Declares what the local world knows of one feature; export it as the file's default. */
export function feature<State = undefined, Commands = AnyCommands>(
  definition: Feature<State, NoInfer<Commands>>,
): Feature<State> {
  return definition as Feature<State>;
}

/** A reply that is the value itself, without code and content. */
export class Bare<Value = unknown> implements BareReply<Value> {
  readonly isBare = true;

  constructor(readonly value: Value) {}
}

export const bare = <Value>(value: Value): Bare<Value> => new Bare(value);

/** Ends an answer with an error code. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    readonly content: unknown = null,
  ) {
    super(`refused with ${code}`);
  }
}

/** Refuses a request, with an `ErrorCode` or with the text for the player, which has to be written out in the call. */
export function refuse(reason: number | string, content?: unknown): never {
  throw new Refusal(typeof reason === 'string' ? codeOfText(reason) : reason, content);
}
