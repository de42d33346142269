import { Byte } from '#framework/core/Byte';
import { ErrorHook } from '#framework/core/ErrorHook';
import { FrameFlag, type FrameHead, HEADER_LEN, LENGTH_FIELD, PACKAGE_HEAD } from './frames';
import { readHead } from './RequestFrame';
import { rejectionOf } from './ResponseConstants';
import type { Transfer } from './Transfer';
import { ZlibAnalyzer } from './ZlibAnalyzer';

/** No message of the game comes near it: a longer one is garbage, not a frame to wait for. */
const LONGEST_FRAME = 2 ** 26;

export interface FrameReceiver {
  onFrame(head: FrameHead, value: unknown, text: string | null): void;
  /** A frame with an error bit; it is not delivered. */
  onRejected(head: FrameHead, reason: string): void;
  /** Bytes that are no frame, or not yet a whole one. */
  onNote(line: string): void;
}

/** Cuts the stream of a server into frames. What is left of a message is completed by the next one. */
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

  /** False when a frame was rejected: the rest of the bytes goes with it. */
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
      // A newer server may say more in its head.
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
    // Plain bytes may be kept for long, the message's own are used again.
    if (flags & FrameFlag.RAW) return new Uint8Array(bytes).buffer;
    return this.transfer.decode(this.body.reset(bytes));
  }

  private keep(rest: Uint8Array): void {
    // Nothing was used: the long frame goes on growing where it is.
    if (rest.byteLength === this.kept.length) return;
    const copy = rest.slice();
    this.kept.clear();
    if (copy.byteLength > 0) this.kept.writeArrayBuffer(copy);
  }
}
