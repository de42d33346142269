import { ModulePart } from '../modules/ModulePart';
import { type AnswerOf, type AnyCommands, type ArgsOf, codeOf } from './Commands';
import { type Callback, Question } from './Question';
import type { RequestLock } from './RequestLock';
import { RequestLocks } from './RequestLocks';

type FieldsOf<Command> = readonly (keyof NonNullable<ArgsOf<Command>>)[];
type ValuesOf<Args, Fields extends readonly unknown[]> = {
  -readonly [Index in keyof Fields]: Args[Fields[Index] & keyof Args];
};

/** Sends the values of a command's fields, in order. Returns false if its lock has stopped the request. */
interface Sender<Values extends readonly unknown[], Content> {
  (
    ...values: [...Values, onDone?: (content: Content) => void, onRefused?: (code: number, content: unknown) => void]
  ): boolean;
  /**
   * The same for asynchronous code. The result is undefined after a refusal, or if the lock has stopped the request. If
   * the line breaks the promise never settles, so nothing that blocks the player may wait for it.
   */
  ask(...values: Values): Promise<{ content: Content } | undefined>;
}

/** The sender, or if a field of the command isn't listed, a type that names it. */
type SenderOf<Command, Fields extends FieldsOf<Command>> = [Exclude<keyof ArgsOf<Command>, Fields[number]>] extends [
  never,
]
  ? Sender<ValuesOf<NonNullable<ArgsOf<Command>>, Fields>, AnswerOf<Command>>
  : { fieldIsNotListed: Exclude<keyof ArgsOf<Command>, Fields[number]> };

/** Takes the values, then the callbacks. */
type Send = (...values: unknown[]) => boolean;

/**
 * Base of a feature's requests. Its command class sends them, checks the replies and handles the pushes. `Commands`
 * describes what each request sends and gets back; see `Commands.ts`.
 */
export class BaseNetModule<Commands = AnyCommands> extends ModulePart {
  /** One argument object per command, which the next request uses again. */
  readonly _argPool = new Map<number, object>();

  /**
   * Creates the sender of a command: `readonly netDraw = this.command(Idx.DRAW, ['target', 'mailId'])` is called as
   * `netDraw(target, mailId, onDone, onRefused)`. Both callbacks are optional. `onDone` gets the content, and is called
   * only when the server has agreed. `onRefused` gets the code, whose text the player has already seen, and the content
   * that a few refusals have, such as a ban's end. Requests that spend or claim something need a `RequestLock`, and
   * several commands may share one. For other changes use `RequestLocks`: the same request isn't sent twice at the same
   * time, but another choice is.
   */
  protected command<Command extends keyof Commands & number, const Fields extends FieldsOf<Commands[Command]> = []>(
    command: Command,
    fields?: Fields,
    lock?: RequestLock | RequestLocks,
  ): SenderOf<Commands[Command], Fields>;
  protected command(
    command: keyof Commands & number,
    fields: readonly string[] = [],
    locks?: RequestLock | RequestLocks,
  ): unknown {
    return withAsk(this.#sender(command, fields, locks));
  }

  /**
   * Like `command`, for data that a model asks for at the login, when its function opens or on a new day, and that no
   * push brings. If the server refuses or doesn't answer, the question is repeated for minutes, without a message to
   * the player. `onRefused` gets only the last refusal. Use `once` for a tap: it asks a single time, as its result must
   * not come long after the tap.
   */
  protected question<Command extends keyof Commands & number, const Fields extends FieldsOf<Commands[Command]> = []>(
    command: Command,
    fields?: Fields,
    lock?: RequestLock,
  ): SenderOf<Commands[Command], Fields> & { once: SenderOf<Commands[Command], Fields> };
  protected question(command: keyof Commands & number, fields: readonly string[] = [], lock?: RequestLock): unknown {
    const once = this.#sender(command, fields, lock);
    // A login asks dozens of questions, and messages for all their refusals would cover the screen.
    const quietly = this.#sender(command, fields, lock, true);
    const questions = new Map<string, Question>();
    const ask: Send = (...values) => {
      const asked = values.slice(0, fields.length);
      const [onDone, onRefused] = values.slice(fields.length) as Callback[];
      const key = keyOf(asked);
      const known = questions.get(key);
      const question = known ?? new Question((...on) => quietly(...asked, ...on));
      questions.set(key, question);
      return question.ask(onDone, onRefused);
    };
    return Object.assign(withAsk(ask), { once: withAsk(once) });
  }

  /** With `isQuiet` the player isn't told of a refusal. */
  #sender(
    command: keyof Commands & number,
    fields: readonly string[],
    locks?: RequestLock | RequestLocks,
    isQuiet = false,
  ): Send {
    return (...values) => {
      const [onDone, onRefused] = values.slice(fields.length) as Callback[];
      const onReply = (reply: unknown): void => {
        const code = codeOf(reply);
        if (code !== undefined && code < 0) onRefused?.(code, (reply as { content?: unknown }).content);
        else onDone?.(contentOf(reply));
      };
      const lock = locks instanceof RequestLocks ? locks.of(command, keyOf(values.slice(0, fields.length))) : locks;
      const callback = onDone || onRefused ? onReply : undefined;
      return this.request(command, argsOf(fields, values) as never, callback, lock, isQuiet);
    };
  }

  /** Sends a command of this module. Without values it has no argument object. False if `lock` has stopped it. */
  protected request<Command extends keyof Commands & number>(
    command: Command,
    values?: ArgsOf<Commands[Command]> | null,
    callback?: (reply: unknown) => void,
    lock?: RequestLock,
    isQuiet = false,
  ): boolean {
    const unlock = lock?.take();
    if (unlock === null) return false;
    const unlockFirst = (reply: unknown): void => {
      unlock?.();
      callback?.(reply);
    };
    const args = values ? this.#pooled(command, values) : null;
    const onReply = unlock ? unlockFirst : callback;
    if (isQuiet) this.send(this.moduleId, command, args, onReply, false, true);
    else this.send(this.moduleId, command, args, onReply);
    return true;
  }

  #pooled(command: number, values: object): object {
    const args = this._argPool.get(command) ?? {};
    this._argPool.set(command, args);
    return Object.assign(args, values);
  }
}

function withAsk(send: Send): Send & { ask: unknown } {
  const ask = (...values: unknown[]): Promise<unknown> =>
    new Promise((resolve) => {
      const giveNothing = () => resolve(undefined);
      if (!send(...values, (content: unknown) => resolve({ content }), giveNothing)) giveNothing();
    });
  return Object.assign(send, { ask });
}

function argsOf(fields: readonly string[], values: readonly unknown[]): object | null {
  return fields.length > 0 ? Object.fromEntries(fields.map((field, at) => [field, values[at]])) : null;
}

const keyOf = (values: readonly unknown[]) => JSON.stringify(values);

/** The content of a reply, or the reply itself if it has no envelope. */
function contentOf(reply: unknown): unknown {
  return typeof reply === 'object' && reply !== null && 'code' in reply
    ? (reply as { content?: unknown }).content
    : reply;
}
