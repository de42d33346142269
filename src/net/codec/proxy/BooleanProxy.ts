import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

/** Truth values. */
export class BooleanProxy extends BaseProxy {
  constructor() {
    super(TypeTag.BOOLEAN, 'BooleanProxy');
  }

  getValue(_context: Context, tag: number): boolean | null {
    if (!this.isOwnTag(tag)) return this.refuse('WrongTypeException');
    const signal = this.getFlagSignal(tag);
    return signal > 1 ? this.refuse('UnknowSignalException') : signal === 1;
  }

  setValue(context: Context, value: unknown): void {
    context.buffer.writeByte(TypeTag.BOOLEAN | (value ? 1 : 0));
  }
}
