import { type AnswerOf, type AnyCommands, type ArgsOf, codeOf, type ReplyOf } from './Commands';
import { ModulePart } from './ModulePart';
import type { RequestLock } from './RequestLock';

type OnReply<Command> = (reply: ReplyOf<Command>) => void;
type OnAnswer<Command> = [onDone?: (content: AnswerOf<Command>) => void, onRefused?: (code: number) => void];
type FieldsOf<Command> = readonly (keyof NonNullable<ArgsOf<Command>>)[];
type ValuesOf<Args, Fields extends readonly unknown[]> = {
  -readonly [Index in keyof Fields]: Args[Fields[Index] & keyof Args];
};

/** Takes the values of `Fields` in their order, then the callbacks. False: its lock has kept the request back. */
type Sender<Command, Fields extends readonly unknown[], Callbacks extends readonly unknown[]> = [
  Exclude<keyof ArgsOf<Command>, Fields[number]>,
] extends [never]
  ? (...values: [...ValuesOf<NonNullable<ArgsOf<Command>>, Fields>, ...Callbacks]) => boolean
  : { fieldIsNotListed: Exclude<keyof ArgsOf<Command>, Fields[number]> };

/**
 * Base of a feature's requests: its command class sends them, checks the replies and answers the pushes.
 * `Commands` says what each request sends and gets back; see `Commands.ts`.
 */
export class BaseNetModule<Commands = AnyCommands> extends ModulePart {
  /** One argument object for each command, used again by the next request. */
  readonly _argPool = new Map<number, object>();

  /**
   * Makes the sender of a command: `readonly netDraw = this.command(Idx.DRAW, ['target', 'mailId'])` is called
   * as `netDraw(target, mailId, onDone, onRefused)`, both optional. `onDone` gets the content and runs only when
   * the server has agreed; `onRefused` gets the code, whose text the player has already seen.
   * Whatever spends or claims gets a lock; commands may share one.
   */
  protected command<Command extends keyof Commands & number, const Fields extends FieldsOf<Commands[Command]> = []>(
    command: Command,
    fields?: Fields,
    lock?: RequestLock,
  ): Sender<Commands[Command], Fields, OnAnswer<Commands[Command]>>;
  protected command(command: keyof Commands & number, fields: readonly string[] = [], lock?: RequestLock): unknown {
    return (...values: unknown[]) => {
      const [onDone, onRefused] = values.slice(fields.length) as OnAnswer<unknown>;
      const onReply = (reply: unknown): void => {
        const code = codeOf(reply);
        if (code !== undefined && code < 0) onRefused?.(code);
        else onDone?.(contentOf(reply) as never);
      };
      return this.request(command, argsOf(fields, values) as never, onDone || onRefused ? onReply : undefined, lock);
    };
  }

  /** The older form: its one callback also gets refusals, and has to test the code. New features don't use it. */
  protected commandWithReply<
    Command extends keyof Commands & number,
    const Fields extends FieldsOf<Commands[Command]> = [],
  >(
    command: Command,
    fields?: Fields,
    lock?: RequestLock,
  ): Sender<Commands[Command], Fields, [callback?: OnReply<Commands[Command]>]>;
  protected commandWithReply(
    command: keyof Commands & number,
    fields: readonly string[] = [],
    lock?: RequestLock,
  ): unknown {
    return (...values: never[]) => this.request(command, argsOf(fields, values) as never, values[fields.length], lock);
  }

  /** Sends a command of this module. Without values it carries no argument object. False: `lock` has kept it back. */
  protected request<Command extends keyof Commands & number>(
    command: Command,
    values?: ArgsOf<Commands[Command]> | null,
    callback?: OnReply<Commands[Command]>,
    lock?: RequestLock,
  ): boolean {
    const unlock = lock?.take();
    if (unlock === null) return false;
    const unlockFirst: typeof callback = (reply) => {
      unlock?.();
      callback?.(reply);
    };
    this.send(this.moduleId, command, values ? this.#pooled(command, values) : null, unlock ? unlockFirst : callback);
    return true;
  }

  #pooled(command: number, values: object): object {
    const args = this._argPool.get(command) ?? {};
    this._argPool.set(command, args);
    return Object.assign(args, values);
  }
}

function argsOf(fields: readonly string[], values: readonly unknown[]): object | null {
  return fields.length > 0 ? Object.fromEntries(fields.map((field, at) => [field, values[at]])) : null;
}

/** A reply without an envelope is its own content. */
function contentOf(reply: unknown): unknown {
  return typeof reply === 'object' && reply !== null && 'code' in reply
    ? (reply as { content?: unknown }).content
    : reply;
}
