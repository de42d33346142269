import { Byte } from '#framework/core/Byte';
import { type FrameHead, HEAD_LENGTH, HEADER_LEN, LENGTH_FIELD, PACKAGE_HEAD, SOCKET_AMF_FORMAT } from './frames';

const CHECKSUM_LENGTH = 4;
/** Each step shifts by seven bits, so only the last five bytes can still change the 32 bits of the checksum. */
const CHECKED_BYTES = 5;

/** A request as the client writes it: one frame in one message. */
export class RequestFrame {
  /** Appends the frame to `output`. Without a payload the command has no arguments. */
  static write(output: Byte, head: FrameHead, payload?: Uint8Array): void {
    output.endian = Byte.BIG_ENDIAN;
    const payloadLength = payload?.byteLength ?? 0;
    const bodyLength = 2 * LENGTH_FIELD + HEAD_LENGTH + payloadLength;
    output.writeInt32(PACKAGE_HEAD).writeInt32(bodyLength + CHECKSUM_LENGTH);
    const start = output.pos;
    writeHead(output, head);
    output.writeInt32(payloadLength + LENGTH_FIELD);
    if (payload && payloadLength > 0) output.writeArrayBuffer(payload);
    output.writeInt32(checksum(output.filled.subarray(start)));
  }

  /** The head and the payload of one request, or null when length or checksum are wrong. */
  static read(message: Uint8Array): { head: FrameHead; payload: Byte } | null {
    const buffer = new Byte(message);
    buffer.endian = Byte.BIG_ENDIAN;
    if (message.byteLength < HEADER_LEN + 2 * LENGTH_FIELD + HEAD_LENGTH + CHECKSUM_LENGTH) return null;
    if (buffer.readInt32() !== PACKAGE_HEAD || buffer.readInt32() !== buffer.bytesAvailable) return null;
    const body = message.subarray(HEADER_LEN, message.byteLength - CHECKSUM_LENGTH);
    if (buffer.readInt32() !== HEAD_LENGTH + LENGTH_FIELD) return null;
    const head = readHead(buffer);
    if (buffer.readInt32() - LENGTH_FIELD !== buffer.bytesAvailable - CHECKSUM_LENGTH) return null;
    const payload = new Byte(message.subarray(buffer.pos, message.byteLength - CHECKSUM_LENGTH));
    buffer.pos = message.byteLength - CHECKSUM_LENGTH;
    return buffer.readInt32() === checksum(body) ? { head, payload } : null;
  }
}

/** Shared by both directions: the length of the head, and the head. */
export function writeHead(output: Byte, { flags, requestId, command, module }: FrameHead): void {
  output
    .writeInt32(HEAD_LENGTH + LENGTH_FIELD)
    .writeByte(SOCKET_AMF_FORMAT)
    .writeInt32(flags);
  output.writeFloat64(requestId).writeFloat64(0).writeInt32(command).writeByte(module);
}

/** Reads the head from behind its length. */
export function readHead(buffer: Byte): FrameHead {
  buffer.readUint8();
  const flags = buffer.readInt32();
  const requestId = buffer.readFloat64();
  buffer.readFloat64();
  const command = buffer.readInt32();
  return { flags, requestId, command, module: buffer.readByte() };
}

export function checksum(bytes: Uint8Array): number {
  let sum = 0;
  for (let i = Math.max(0, bytes.length - CHECKED_BYTES); i < bytes.length; i++) {
    sum = (sum << 7) ^ (((bytes[i] as number) << 24) >> 24);
  }
  return sum;
}
