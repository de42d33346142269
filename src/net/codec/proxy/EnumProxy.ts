import type { Enum } from '#framework/core/Enum';
import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

/** A server enum arrives as the name of its member. */
export class EnumProxy extends BaseProxy {
  constructor() {
    super(TypeTag.ENUM, 'EnumProxy');
  }

  getValue({ buffer, transfer }: Context, tag: number): Enum | string | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    const definition = transfer.getEnumIdx(this.readVarInt32(buffer, buffer.readUint8()));
    // Read even without a description, because the next value starts after the ordinal.
    const ordinal = this.readVarInt32(buffer, buffer.readUint8());
    return definition?.getValue(ordinal) ?? null;
  }

  setValue(context: Context, value: unknown): void {
    const { name, ordinal } = value as Enum;
    const definition = context.getTypeDef(value);
    if (!definition) {
      context.setValue(String(name));
      return;
    }
    context.buffer.writeByte(TypeTag.ENUM);
    this.putVarInt32(context.buffer, definition.code);
    this.putVarInt32(context.buffer, ordinal);
  }
}
