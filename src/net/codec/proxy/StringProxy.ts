import { Byte } from '#framework/core/Byte';
import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';
import { ZlibAnalyzer } from '../ZlibAnalyzer';

const PLAIN = 0;
const COMPRESSED = 2;

/** Texts; long ones are compressed. */
export class StringProxy extends BaseProxy {
  private readonly text = new Byte();

  constructor() {
    super(TypeTag.STRING, 'StringProxy');
  }

  getValue({ buffer }: Context, tag: number): string | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    const signal = this.getFlagSignal(tag);
    if (signal !== PLAIN && signal !== COMPRESSED) {
      this.refuse('UnknowSignalException');
      return '';
    }
    const length = this.readVarInt32(buffer, buffer.readUint8());
    if (length > buffer.bytesAvailable) return this.refuse('EOFError');
    if (signal === PLAIN) return buffer.readUTFBytes(length);
    return this.text.reset(ZlibAnalyzer.analyzeData(buffer.readArrayBuffer(length))).readUTFBytes();
  }

  setValue({ buffer }: Context, value: unknown): void {
    const bytes = this.text.clear().writeUTFBytes(value as string).filled;
    buffer.writeByte(TypeTag.STRING);
    this.putVarInt32(buffer, bytes.byteLength);
    buffer.writeArrayBuffer(bytes);
  }
}
