import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

/** Whole seconds since 1970 on the wire, milliseconds in the client. */
export class DateProxy extends BaseProxy {
  constructor() {
    super(TypeTag.DATE_TIME, 'DateProxy');
  }

  getValue({ buffer }: Context, tag: number): number | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    return this.readVarInt64(buffer, buffer.readUint8()) * 1000;
  }

  setValue({ buffer }: Context, value: unknown): void {
    buffer.writeByte(TypeTag.DATE_TIME);
    this.putVarInt64(buffer, Math.max(0, Math.trunc((value as Date).getTime() / 1000) || 0));
  }
}
