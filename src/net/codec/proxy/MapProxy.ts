import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

/** Records without a described type. */
export class MapProxy extends BaseProxy {
  /** The keys of the last record with each number of entries. Most records repeat them, and needn't have them read. */
  private readonly lastKeys = Array.from({ length: 32 }, (): string[] => []);

  constructor(private readonly keepsClassName: boolean) {
    super(TypeTag.MAP, 'MapProxy');
  }

  /** Keyed by the text of each key. */
  getValue(context: Context, tag: number): Record<string, unknown> | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    if (this.getFlagSignal(tag) !== 0) return this.refuse('UnknowSignalException');
    const { buffer } = context;
    const count = this.readVarInt32(buffer, buffer.readUint8());
    if (count > buffer.bytesAvailable) return this.refuse('EOFError');
    const record: Record<string, unknown> = {};
    const lastKeys = this.lastKeys[count % this.lastKeys.length] ?? [];
    for (let i = 0; i < count; i++) {
      const keyTag = buffer.readUint8();
      let key = lastKeys[i] ?? '';
      if (keyTag !== TypeTag.STRING || !buffer.skipText(key)) {
        key = String(context.getValue(keyTag));
        lastKeys[i] = key;
      }
      record[key] = context.getValue(buffer.readUint8());
    }
    return record;
  }

  setValue(context: Context, value: unknown): void {
    const record = value as Record<string, unknown>;
    const keys = Object.keys(record).filter((key) => this.keepsClassName || key !== '_cls_');
    context.buffer.writeByte(TypeTag.MAP);
    this.putVarInt32(context.buffer, keys.length);
    for (const key of keys) {
      context.setValue(key);
      context.setValue(record[key]);
    }
  }
}
