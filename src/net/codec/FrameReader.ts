import { Byte } from '#framework/core/Byte';
import { ErrorHook } from '#framework/core/ErrorHook';
import { FrameFlag, type FrameHead, HEADER_LEN, LENGTH_FIELD, PACKAGE_HEAD } from './frames';
import { readHead } from './RequestFrame';
import { rejectionOf } from './ResponseConstants';
import type { Transfer } from './Transfer';
import { ZlibAnalyzer } from './ZlibAnalyzer';

/** No message of the game is nearly as long: a longer frame is garbage, and not worth waiting for. */
const LONGEST_FRAME = 2 ** 26;

export interface FrameReceiver {
  onFrame(head: FrameHead, value: unknown, text: string | null): void;
  /** Gets a frame with an error bit, whose body is not delivered. */
  onRejected(head: FrameHead, reason: string): void;
  /** Gets a line for the log about bytes that are no frame, or not yet a whole one. */
  onNote(line: string): void;
}

/** Cuts the bytes of the server into frames. A frame that a message leaves incomplete goes on in the next one. */
export class FrameReader {
  private readonly kept = new Byte();
  private readonly body = new Byte();

  constructor(
    private readonly transfer: Transfer,
    private readonly receiver: FrameReceiver,
  ) {}

  /** Delivers every frame that the bytes of this message complete. */
  read(message: ArrayBuffer | Uint8Array): void {
    const { kept } = this;
    const isContinued = kept.length > 0;
    const buffer = isContinued ? kept : new Byte(message);
    if (isContinued) {
      kept.pos = kept.length;
      kept.writeArrayBuffer(message);
      kept.pos = 0;
    }
    buffer.endian = Byte.BIG_ENDIAN;
    const isWhole = this.readFrames(buffer);
    this.keep(isWhole ? buffer.filled.subarray(buffer.pos) : new Uint8Array(0));
  }

  /** Returns false when a frame was rejected, which drops the rest of the bytes too. */
  private readFrames(buffer: Byte): boolean {
    while (buffer.bytesAvailable >= HEADER_LEN) {
      const start = buffer.pos;
      if (buffer.readInt32() !== PACKAGE_HEAD) {
        buffer.pos = start + 1;
        if (buffer.bytesAvailable < HEADER_LEN) this.receiver.onNote('读取不到数据头');
        continue;
      }
      const length = buffer.readInt32() - LENGTH_FIELD;
      if (length < 0 || length > LONGEST_FRAME) {
        buffer.pos = start + 1;
        continue;
      }
      if (buffer.bytesAvailable < length) {
        this.receiver.onNote(`包的长度不够！${buffer.bytesAvailable}读取到的长度：${length}`);
        buffer.pos = start;
        return true;
      }
      const end = buffer.pos + length;
      if (!this.readFrame(buffer.filled.subarray(buffer.pos, end))) return false;
      buffer.pos = end;
    }
    return true;
  }

  private readFrame(message: Uint8Array<ArrayBuffer>): boolean {
    const { receiver } = this;
    let head: FrameHead;
    let value: unknown;
    let text: string | null = null;
    try {
      const frame = new Byte(message);
      frame.endian = Byte.BIG_ENDIAN;
      const headEnd = frame.readInt32();
      head = readHead(frame);
      const reason = rejectionOf(head.flags);
      if (reason !== null) {
        receiver.onRejected(head, reason);
        return false;
      }
      // A newer server's head may have more fields, which are skipped.
      frame.pos = headEnd;
      const bodyLength = frame.readInt32() - LENGTH_FIELD;
      const bodyStart = frame.pos;
      if (bodyLength < 0 || bodyLength > frame.bytesAvailable) throw new RangeError(`${bodyLength} bytes of body`);
      frame.pos = bodyStart + bodyLength;
      if (head.flags & FrameFlag.TRAILING_TEXT) text = frame.readUTFBytes();
      value = this.readValue(head.flags, message.subarray(bodyStart, bodyStart + bodyLength));
    } catch (error) {
      receiver.onNote(`数据包无法解析：${error}`);
      return true;
    }
    try {
      receiver.onFrame(head, value, text);
    } catch (error) {
      ErrorHook.report(error, `answer of module ${head.module}, command ${head.command}`);
    }
    return true;
  }

  private readValue(flags: number, body: Uint8Array): unknown {
    const isCompressed = (flags & FrameFlag.COMPRESSED) !== 0;
    const bytes = isCompressed ? ZlibAnalyzer.analyzeData(body) : body;
    // Copied, because the receiver may keep plain bytes for long, and the message's own buffer is used again.
    if (flags & FrameFlag.RAW) return new Uint8Array(bytes).buffer;
    return this.transfer.decode(this.body.reset(bytes));
  }

  private keep(rest: Uint8Array): void {
    // No frame was complete, so the bytes can stay where they are and grow.
    if (rest.byteLength === this.kept.length) return;
    const copy = rest.slice();
    this.kept.clear();
    if (copy.byteLength > 0) this.kept.writeArrayBuffer(copy);
  }
}
