import { Asset } from './Asset';

/** A loaded font file, known to the text drawing by its family. */
export class TTFFont extends Asset {
  constructor(readonly family: string) {
    super();
    this.name = family;
  }
}
