import { TypeTag } from '../TypeTag';
import { ArrayProxy } from './ArrayProxy';

/** A list under the server's second tag for lists; the client never sends one. */
export class CollectionProxy extends ArrayProxy {
  constructor() {
    super(TypeTag.COLLECTION, 'CollectionProxy');
  }
}
