import { Asset } from './Asset';

/** A loaded font file. Text drawing finds it by its family. */
export class TTFFont extends Asset {
  constructor(
    readonly family: string,
    /** Characters that the font shows as others: fonts for numbers write "12w" as 12万. */
    readonly letters: Readonly<Record<string, string>> = {},
    /** The font as an object of the page. A font of the device has none. */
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
