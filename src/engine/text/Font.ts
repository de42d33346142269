import { Asset } from '../assets/Asset';

/** A loaded font file, known to the text drawing by its family. */
export class Font extends Asset {
  constructor(readonly family: string) {
    super();
    this.name = family;
  }
}
