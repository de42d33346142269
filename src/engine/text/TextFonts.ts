import type { GlyphFont } from './GlyphFont';
import { PlainFont } from './PlainFont';

/** The fonts in use, by family. The browser start puts drawing fonts in place of those that only measure. */
export class TextFonts {
  /** What text without a font of its own is set in. */
  static defaultFamily = '"Noto Serif SC", "Noto Serif CJK SC", "Source Han Serif SC", "Songti SC", STSong, serif';
  /** Grows when measures or drawn characters went out of date: a font was loaded, the screen changed. */
  static version = 1;
  private static make: (family: string, isBold: boolean) => GlyphFont = () => new PlainFont();
  private static readonly fonts = new Map<string, GlyphFont>();

  /** Characters that the family lacks come from the default one. */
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
   * Forgets the fonts with this family, or all. Every text measures and draws itself again when it is next painted,
   * with the characters that the other fonts have drawn already.
   */
  static renew(family?: string): void {
    for (const key of TextFonts.fonts.keys()) {
      if (family === undefined || key.includes(`"${family}"`)) TextFonts.fonts.delete(key);
    }
    TextFonts.version++;
  }
}
