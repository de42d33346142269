import { Byte } from '#framework/core/Byte';
import { FrameFlag, type FrameHead } from '#net/codec/frames';
import { ReplyFrame } from '#net/codec/ReplyFrame';
import { RequestFrame } from '#net/codec/RequestFrame';
import { ResponseConstants } from '#net/codec/ResponseConstants';
import { Transfer } from '#net/codec/Transfer';
import { ZlibAnalyzer } from '#net/codec/ZlibAnalyzer';
import { GmModuleIdx } from '#net/protocol/GmModuleIdx';
import { checkCounts } from './checkCounts';
import { ErrorCode } from './errorCodes';
import { faults } from './faults';
import { Bare, Refusal } from './feature';
import type { GameWorld } from './GameWorld';
import { loginAnswer } from './loginAnswer';
import type { Player } from './Player';
import { creditable, result } from './records';
import { withoutEmpties } from './withoutEmpties';

/** What the server needs of a web socket. */
export interface LineSocket {
  send(bytes: Uint8Array): void;
  /** Ends the line at once, without a farewell. */
  terminate(): void;
}

/** Above this size a body travels compressed. */
const COMPRESSED_FROM = 4096;
/** The client no longer waits for an answer after this time. */
const LATE_MS = 15_000;

/** One connection of a client: reads its requests, finds who answers, and writes the replies. */
export class PlayerLine {
  player: Player | null = null;
  /** The client has applied the login information and takes pushes. */
  isInGame = false;
  /** Pushes that wait: until the client is in the game, or until its request is answered. */
  private news: { module: number; command: number; body: Uint8Array }[] | null = null;
  /** The commands whose last answer went out ahead of the pushes that it caused. */
  private readonly answeredFirst = new Set<string>();
  private readonly transfer = new Transfer(true);

  constructor(
    readonly world: GameWorld,
    private readonly socket: LineSocket,
  ) {
    this.transfer.describe(world.descriptionBytes);
    world.lines.add(this);
  }

  receive(message: Uint8Array): void {
    const request = RequestFrame.read(message);
    if (!request) {
      console.warn(`Sandbox: a message of ${message.byteLength} bytes is no request`);
      return;
    }
    this.world.tick();
    const { head } = request;
    if (this.world.takeCut(head.module, head.command, 'request')) {
      this.cut();
      return;
    }
    if (this.world.takeCut(head.module, head.command, 'silence')) return;
    let args: unknown;
    try {
      args = this.transfer.decode(request.payload);
    } catch (error) {
      console.warn(`Sandbox: the arguments of module ${head.module}, command ${head.command} can't be read: ${error}`);
      return;
    }
    const isAnswerFirst = this.isInGame && this.takesTurn(head);
    if (isAnswerFirst) this.keepNews();
    const answer = this.answerTo(head, args);
    const reply = () => this.send({ ...head, flags: answer.flags }, answer.body);
    if (this.world.takeCut(head.module, head.command, 'reply')) this.cut();
    else if (this.world.takeCut(head.module, head.command, 'late')) this.world.at(this.world.now() + LATE_MS, reply);
    else reply();
    if (isAnswerFirst) this.tellNews();
  }

  push(module: number, command: number, value: unknown): void {
    if (!this.isInGame && !this.news) return;
    const body = this.encode(creditable(value));
    if (this.news) this.news.push({ module, command, body });
    else this.send({ module, command, requestId: 0, flags: 0 }, body);
  }

  keepNews(): void {
    this.news = [];
  }

  enterGame(): void {
    this.isInGame = this.player !== null;
    this.tellNews();
    if (this.player) this.world.tellPresence(this.player, true);
  }

  cut(): void {
    this.close();
    this.socket.terminate();
  }

  /** Called when the client has gone. */
  close(): void {
    this.world.lines.delete(this);
    if (this.player?.line !== this) return;
    this.player.line = null;
    this.player.leftAt = this.world.now();
    this.world.tellPresence(this.player, false);
  }

  /** A server may push what a request causes before its answer, or after it: here each command does both in turn. */
  private takesTurn({ module, command }: FrameHead): boolean {
    const key = `${module}-${command}`;
    const isAnswerFirst = !this.answeredFirst.delete(key);
    if (isAnswerFirst) this.answeredFirst.add(key);
    return isAnswerFirst;
  }

  private tellNews(): void {
    const news = this.news ?? [];
    this.news = null;
    for (const { module, command, body } of news) this.send({ module, command, requestId: 0, flags: 0 }, body);
  }

  private answerTo(head: FrameHead, args: unknown): { flags: number; body: Uint8Array } {
    const { module, command } = head;
    try {
      const value = loginAnswer(this, module, command, args) ?? this.featureAnswer(module, command, args);
      if (value === undefined && !this.player) {
        return { flags: ResponseConstants.IDENTITY_EXCEPTION, body: this.encode(null) };
      }
      if (value === undefined) {
        faults.report(new Error(`Sandbox: nobody answers module ${module}, command ${command}`));
        return { flags: ResponseConstants.COMMAND_NOT_FOUND, body: this.encode(null) };
      }
      if (value instanceof Uint8Array) return { flags: FrameFlag.RAW, body: value };
      return { flags: 0, body: this.encode(value instanceof Bare ? value.value : value) };
    } catch (error) {
      faults.report(new Error(`Sandbox: module ${module}, command ${command} failed: ${error}`, { cause: error }));
      return { flags: ResponseConstants.PROCESSING_EXCEPTION, body: this.encode(null) };
    }
  }

  /** Undefined when no feature knows the command. */
  private featureAnswer(module: number, command: number, args: unknown): unknown {
    const feature = this.world.features.answering(module, command);
    const answer = feature?.answers?.[command];
    if (!feature || !answer || !this.player) return undefined;
    if (this.world.takeCut(module, command, 'refusal')) return result(ErrorCode.FAILED);
    this.player.source = `${module}-${command}`;
    try {
      if (module !== GmModuleIdx.MODULE) checkCounts(args);
      const content = answer(this.player.stateOf(feature), args ?? {}, this.player);
      return content instanceof Bare ? content : result(0, creditable(content));
    } catch (error) {
      if (error instanceof Refusal) return result(error.code, error.content);
      throw error;
    }
  }

  private encode(value: unknown): Uint8Array {
    return new Uint8Array(this.transfer.encode(withoutEmpties(value)).buffer);
  }

  private send(head: FrameHead, body: Uint8Array): void {
    const isLarge = body.byteLength >= COMPRESSED_FROM && (head.flags & FrameFlag.RAW) === 0;
    const flags = isLarge ? head.flags | FrameFlag.COMPRESSED : head.flags;
    const output = new Byte();
    ReplyFrame.write(output, { ...head, flags }, isLarge ? ZlibAnalyzer.compressData(body) : body);
    this.socket.send(new Uint8Array(output.buffer));
  }
}
