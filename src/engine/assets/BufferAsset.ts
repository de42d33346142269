import { Asset } from './Asset';

/** Bytes of any meaning. */
export class BufferAsset extends Asset {
  constructor(readonly buffer: ArrayBuffer) {
    super();
  }
}
