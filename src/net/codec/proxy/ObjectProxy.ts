import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeDef } from '../definitions';
import { Long } from '../Long';
import { TypeTag } from '../TypeTag';
import type { MapProxy } from './MapProxy';
import type { NumberProxy } from './NumberProxy';

/** The count travels in one byte. */
const LARGEST_FIELD_COUNT = 255;

/** A record of a type that the server has described: its fields travel by position, without their names. */
export class ObjectProxy extends BaseProxy {
  constructor(
    private readonly map: MapProxy,
    private readonly number: NumberProxy,
  ) {
    super(TypeTag.OBJECT, 'ObjectProxy');
  }

  getValue(context: Context, tag: number): Record<string, unknown> | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    if (this.getFlagSignal(tag) !== 0) return this.refuse('UnknowSignalException');
    const { buffer, transfer } = context;
    const definition = transfer.getTypeIdx(this.readVarInt32(buffer, buffer.readUint8()));
    const count = buffer.readUint8();
    const fields = definition?.fields ?? [];
    const record: Record<string, unknown> = { _cls_: definition?.name };
    for (let i = 0; i < count; i++) {
      // A field without a description is read as well, because the next value starts after it.
      const value = context.getValue(buffer.readUint8());
      const field = fields[i];
      // The server sends null for fields that it has left out. They stay absent here, so that defaults hold.
      if (field && value !== null) record[field.name] = value;
    }
    return definition ? record : this.refuse('UnknowTypeDefException');
  }

  setValue(context: Context, value: unknown): void {
    if (value instanceof Long) {
      this.number.setValue(context, value);
      return;
    }
    const definition = context.getTypeDef(value);
    if (!(definition instanceof TypeDef) || definition.fields.length > LARGEST_FIELD_COUNT) {
      this.map.setValue(context, value);
      return;
    }
    const { buffer } = context;
    buffer.writeByte(TypeTag.OBJECT);
    this.putVarInt32(buffer, definition.code);
    buffer.writeByte(definition.fields.length);
    for (const field of definition.fields) context.setValue((value as Record<string, unknown>)[field.name]);
  }
}
