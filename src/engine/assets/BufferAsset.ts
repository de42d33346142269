import { Asset } from './Asset';

/** An asset of plain bytes. */
export class BufferAsset extends Asset {
  constructor(readonly buffer: ArrayBuffer) {
    super();
  }
}
