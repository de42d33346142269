/**
 * A feature describes its requests once, in its `records.ts`. Each is a method from the sent arguments to the reply's
 * `content`. The facade and the answers of the local world are both checked against it.
 * ```ts
 * export interface EmailCommands {
 *   [Idx.COMMAND_DRAW_USER](args: { target: Id; mailId: Id }): RewardRecord[];
 *   [Idx.COMMAND_PATCH_REMOVE_MAIL](): Bare<number>;
 * }
 * ```
 */
// biome-ignore lint/suspicious/noExplicitAny: a module that has not described its requests
export type AnyCommands = Record<number, (args?: any) => any>;

/** The id of a player, mail or guild. It is a decimal text when it is too large for a number. Compare ids as text. */
export type Id = number | string;

/** A reply that is the value itself, without `code` and `content`. */
export interface Bare<Value> {
  readonly isBare: true;
  readonly value: Value;
}

/** The arguments of a command; `undefined` when it has none. */
export type ArgsOf<Command> = Command extends (...args: infer Args) => unknown ? Args[0] : never;

/** The content of a command's reply, or `Bare` for a reply without an envelope. */
export type ContentOf<Command> = Command extends (...args: never[]) => infer Content ? Content : never;

/** What a command's `onDone` gets: the reply's `content`, or the bare value. */
export type AnswerOf<Command> = Unwrapped<ContentOf<Command>>;

type Unwrapped<Content> = 0 extends 1 & Content ? Content : [Content] extends [Bare<infer Value>] ? Value : Content;

/** The code of a reply: its field `code`, or the reply itself if it is a number. Refusals have codes below 0. */
export function codeOf(reply: unknown): number | undefined {
  if (typeof reply === 'number') return reply;
  const code = (reply as { code?: unknown } | null)?.code;
  return typeof code === 'number' ? code : undefined;
}
