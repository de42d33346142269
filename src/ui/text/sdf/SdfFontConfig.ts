// Offered to servers, data and hosts: nothing in the game calls it.

import type { Texture2D } from '#engine/assets/Texture2D';
import { App } from '#framework/App';

/** One character of a distance-field font, as its description lists it. Offsets count from the pen, y down. */
export interface SdfCharData {
  /** One UTF-16 code unit. */
  id: number;
  x: number;
  y: number;
  width: number;
  height: number;
  xoffset: number;
  yoffset: number;
  xadvance: number;
  page: number;
}

/** What a distance-field font consists of beside its page textures. */
export interface SdfFontData {
  /** The size at which its characters were drawn. */
  size: number;
  charData: SdfCharData[];
}

/** Where a character stands on its page, in texels, and how it is placed. */
export interface SdfLetterDefinition {
  u: number;
  v: number;
  w: number;
  h: number;
  offsetX: number;
  offsetY: number;
  xAdvance: number;
  textureId: number;
  valid: boolean;
}

/** The characters of a font by their codes, written as decimal text. */
export class SdfFontConfig {
  private readonly letters = new Map<string, SdfLetterDefinition>();
  private readonly textures = new Map<number, Texture2D>();

  constructor(
    readonly json: SdfFontData,
    textures: readonly Texture2D[],
  ) {
    textures.forEach((texture, page) => {
      this.addTexture(page, texture);
    });
    for (const char of json.charData) {
      this.addLetterDefinitions(String(char.id), {
        u: char.x,
        v: char.y,
        w: char.width,
        h: char.height,
        offsetX: char.xoffset,
        offsetY: char.yoffset,
        xAdvance: char.xadvance,
        textureId: char.page,
        valid: true,
      });
    }
  }

  static keyOf(char: string): string {
    return String(char.charCodeAt(0));
  }

  getLetter(key: string): SdfLetterDefinition | undefined {
    return this.letters.get(key);
  }

  getLetterDefinitionForChar(char: string): SdfLetterDefinition | undefined {
    const letter = this.letters.get(SdfFontConfig.keyOf(char));
    if (!letter) App.log.log(char, char.charCodeAt(0));
    return letter;
  }

  getTexture(page: number): Texture2D | undefined {
    return this.textures.get(page);
  }

  addTexture(page: number, texture: Texture2D): void {
    this.textures.set(page, texture);
  }

  addLetterDefinitions(key: string, definition: SdfLetterDefinition): void {
    this.letters.set(key, definition);
  }

  cloneLetterDefinition(): Map<string, SdfLetterDefinition> {
    return new Map([...this.letters].map(([key, letter]) => [key, { ...letter }]));
  }

  /** The page textures stay. */
  clear(): void {
    this.letters.clear();
  }
}
