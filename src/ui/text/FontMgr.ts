import type { Material } from '#engine/assets/Material';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { Texture2D } from '#engine/assets/Texture2D';
import { TTFFont } from '#engine/assets/TTFFont';
import { TextFonts } from '#engine/text/TextFonts';
import { App } from '#framework/App';
import type { LateViewer } from '#framework/loader/LateAssets';
import type { ResBase } from '#framework/loader/ResBase';

/** Holds the game's fonts from before the game is entered to the end of the run. */
export class FontMgr {
  static ins: FontMgr | null = null;
  static readonly Font_AB = 'font';
  static readonly FONT_NAME = 'default/font';
  static readonly TITLE_NAME = 'title/font';
  static readonly NUMBER_NAME = 'number/font';
  /** The title font comes with the signs that are seen first. These two bring what windows show, and all the rest. */
  static readonly WINDOWS_NAME = 'titleWindows/font';
  static readonly REST_NAME = 'titleRest/font';

  /** Only the signs of the game's name: titles take it until their own font has come. */
  static nameAsset: TTFFont | null = null;

  /** Null: the device's own font. */
  fontAsset: TTFFont | null = null;
  titleAsset: TTFFont | null = null;
  /** For numbers that fly up in battles: it writes "w", "e" and "b" as 万, 亿 and 暴. */
  numberAsset: TTFFont | null = null;
  /** What a distance-field text takes when it has no font of its own. */
  readonly fontTextures: Texture2D[] = [];
  fontMaterial: Material | null = null;

  /**
   * Loads each font once. One that does not come leaves its place empty, and texts in the device's font, until a later
   * call brings it.
   */
  static init(): Promise<FontMgr> {
    FontMgr.loading ??= FontMgr.load().finally(() => {
      FontMgr.loading = null;
    });
    return FontMgr.loading;
  }
  private static loading: Promise<FontMgr> | null = null;

  static reset(): void {
    FontMgr.ins = FontMgr.loading = null;
  }

  private static async load(): Promise<FontMgr> {
    FontMgr.ins ??= new FontMgr();
    const { ins } = FontMgr;
    const [font, title, number] = await Promise.all([
      ins.fontAsset ?? FontMgr.loadFont(FontMgr.FONT_NAME),
      ins.titleAsset ?? FontMgr.loadFont(FontMgr.TITLE_NAME),
      ins.numberAsset ?? FontMgr.loadFont(FontMgr.NUMBER_NAME),
    ]);
    Object.assign(ins, { fontAsset: font, titleAsset: title, numberAsset: number });
    return ins;
  }

  /** A further file of the title font: its family is the same, so every text finds it. */
  async loadSigns(path: string): Promise<void> {
    await FontMgr.loadFont(path);
  }

  private static async loadFont(path: string): Promise<TTFFont | null> {
    const bundle = await App.loader.loadBundle(FontMgr.Font_AB, true);
    if (!bundle?.bundle.paths.includes(path)) return null;
    const res = await new Promise<ResBase | null>((resolve) => bundle.load(path, TTFFont, resolve));
    const font = res?.imlp() as TTFFont | undefined;
    // Texts that were set in the meantime were measured without it.
    if (font) TextFonts.renew(font.family);
    return font ?? null;
  }

  /** A picture for a rich text, or null; then a viewer may get it later. The first parameter serves the editor alone. */
  static async getSpriteFrameName(_previewPath: string, url: string, viewer?: LateViewer): Promise<SpriteFrame | null> {
    const res = await App.loader.loadOne(url, SpriteFrame, viewer);
    return res?.imlp() ?? null;
  }
}
