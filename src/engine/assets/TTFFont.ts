import { Asset } from './Asset';

/** A loaded font file, known to the text drawing by its family. */
export class TTFFont extends Asset {
  constructor(
    readonly family: string,
    /** Signs that stand for others: fonts for numbers write "12w" as 12万. */
    readonly letters: Readonly<Record<string, string>> = {},
    /** The file as the page knows it; a font of the device has none. */
    private readonly face: FontFace | null = null,
  ) {
    super();
    this.name = family;
  }

  override destroy(): void {
    if (this.face) document.fonts.delete(this.face);
    super.destroy();
  }
}
