import type { GlyphFont } from './GlyphFont';
import { PlainFont } from './PlainFont';

/** The fonts in use, by family. In a browser the start replaces the default ones, which can only measure. */
export class TextFonts {
  /** The family for texts without a font of their own. */
  static defaultFamily = '"Noto Serif SC", "Noto Serif CJK SC", "Source Han Serif SC", "Songti SC", STSong, serif';
  /** Increases when measures or drawn characters are outdated, as after loading a font or a change of the screen. */
  static version = 1;
  private static make: (family: string, isBold: boolean) => GlyphFont = () => new PlainFont();
  private static readonly fonts = new Map<string, GlyphFont>();

  /** The font of a family. Characters that it lacks come from the default one. */
  static get(family: string | null | undefined, isBold: boolean): GlyphFont {
    const name = family ? `"${family}", ${TextFonts.defaultFamily}` : TextFonts.defaultFamily;
    const key = isBold ? `bold ${name}` : name;
    let font = TextFonts.fonts.get(key);
    if (!font) {
      font = TextFonts.make(name, isBold);
      TextFonts.fonts.set(key, font);
    }
    return font;
  }

  static drawWith(make: (family: string, isBold: boolean) => GlyphFont): void {
    TextFonts.make = make;
    TextFonts.renew();
  }

  /**
   * Drops the fonts of this family, or all. Every text is measured and drawn again when it is next painted. Characters
   * of the other fonts are kept.
   */
  static renew(family?: string): void {
    for (const key of TextFonts.fonts.keys()) {
      if (family === undefined || key.includes(`"${family}"`)) TextFonts.fonts.delete(key);
    }
    TextFonts.version++;
  }
}
