import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

/** Only lists up to this length get their room at once. */
const SHORT_LIST = 16;

/** Lists, each entry with a type of its own. */
export class ArrayProxy extends BaseProxy {
  constructor(kind: TypeTag = TypeTag.ARRAY, name = 'ArrayProxy') {
    super(kind, name);
  }

  getValue(context: Context, tag: number): unknown[] | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    if (this.getFlagSignal(tag) !== 0) return this.refuse('UnknowSignalException');
    const { buffer } = context;
    const count = this.readVarInt32(buffer, buffer.readUint8());
    if (count > buffer.bytesAvailable) return this.refuse('EOFError');
    // A longer list grows as it is read: nested lists could otherwise each claim room for the whole message.
    const list: unknown[] = count <= SHORT_LIST ? new Array(count) : [];
    for (let i = 0; i < count; i++) list[i] = context.getValue(buffer.readUint8());
    return list;
  }

  setValue(context: Context, value: unknown): void {
    const list = value as readonly unknown[];
    context.buffer.writeByte(this.kind);
    this.putVarInt32(context.buffer, list.length);
    for (let i = 0; i < list.length; i++) context.setValue(list[i]);
  }
}
