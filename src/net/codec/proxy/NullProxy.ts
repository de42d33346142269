import { BaseProxy } from '../BaseProxy';
import type { Context } from '../Context';
import { TypeTag } from '../TypeTag';

const NULL_TAG = TypeTag.NULL | 1;

/** Stands for a value that is absent. */
export class NullProxy extends BaseProxy {
  constructor() {
    super(TypeTag.NULL, 'NullProxy');
  }

  getValue(_context: Context, tag: number): null {
    return this.isOwnTag(tag) ? null : this.refuse('WrongTypeException');
  }

  setValue(context: Context): void {
    context.buffer.writeByte(NULL_TAG);
  }
}
