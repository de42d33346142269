import { Byte } from '#framework/core/Byte';
import { FrameFlag, type FrameHead, HEAD_LENGTH, LENGTH_FIELD, PACKAGE_HEAD } from './frames';
import { writeHead } from './RequestFrame';

/** A reply or push as the game server writes it. */
export class ReplyFrame {
  /** Sets the flag of a trailing text by itself. All other flags must be in the head already. */
  static write(output: Byte, head: FrameHead, body: Uint8Array, text = ''): void {
    output.endian = Byte.BIG_ENDIAN;
    const textBytes = new Byte().writeUTFBytes(text).filled;
    const flags = text ? head.flags | FrameFlag.TRAILING_TEXT : head.flags;
    const length = 2 * LENGTH_FIELD + HEAD_LENGTH + body.byteLength + textBytes.byteLength;
    output.writeInt32(PACKAGE_HEAD).writeInt32(length + LENGTH_FIELD);
    writeHead(output, { ...head, flags });
    output
      .writeInt32(body.byteLength + LENGTH_FIELD)
      .writeArrayBuffer(body)
      .writeArrayBuffer(textBytes);
  }
}
