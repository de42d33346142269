import type { Asset } from '#engine/assets/Asset';
import type { Material } from '#engine/assets/Material';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import type { Texture2D } from '#engine/assets/Texture2D';
import { TTFFont } from '#engine/assets/TTFFont';
import type { AnyClass } from '#engine/scene/ClassRegistry';
import { TextFonts } from '#engine/text/TextFonts';
import { App } from '#framework/App';
import { LateAssets, type LateViewer } from '#framework/loader/LateAssets';
import type { Loaded } from '#framework/loader/LoadDedup';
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
  private readonly late = new LateAssets(FontMgr.request);

  /**
   * Loads the fonts once. One that is missing leaves its place empty, and texts in the device's font; if only a bad line
   * keeps it away, it comes later.
   */
  static init(): Promise<FontMgr> {
    FontMgr.loading ??= FontMgr.load();
    return FontMgr.loading;
  }
  private static loading: Promise<FontMgr> | null = null;

  static reset(): void {
    FontMgr.ins = FontMgr.loading = null;
  }

  private static async load(): Promise<FontMgr> {
    const ins = new FontMgr();
    FontMgr.ins = ins;
    await Promise.all([
      ins.loadFont(FontMgr.FONT_NAME, (font) => Object.assign(ins, { fontAsset: font })),
      ins.loadFont(FontMgr.TITLE_NAME, (font) => Object.assign(ins, { titleAsset: font })),
      ins.loadFont(FontMgr.NUMBER_NAME, (font) => Object.assign(ins, { numberAsset: font })),
    ]);
    return ins;
  }

  /** A further file of the title font: its family is the same, so every text finds it. */
  loadSigns(path: string): Promise<void> {
    return this.loadFont(path, () => {});
  }

  /** Settles when the font is there or has failed. One that only a bad line keeps away comes later. */
  private loadFont(path: string, take: (font: TTFFont) => void): Promise<void> {
    const use = (res: ResBase | null) => {
      if (!res) return;
      const font = res.imlp() as unknown as TTFFont;
      take(font);
      // Texts that were set in the meantime were measured without it.
      TextFonts.renew(font.family);
    };
    return new Promise((resolve) => {
      FontMgr.request(path, TTFFont, (res, isLate) => {
        const isWanted = () => FontMgr.ins === this;
        if (isLate) this.late.add({ owner: this, name: path, type: TTFFont, isWanted, done: use });
        else use(res);
        resolve();
      });
    });
  }

  private static request(path: string, type: AnyClass<Asset> | null, done: Loaded<ResBase>): void {
    App.loader.requestFrom(FontMgr.Font_AB, path, type, done);
  }

  /** A picture for a rich text, or null; then a viewer may get it later. The first parameter serves the editor alone. */
  static async getSpriteFrameName(_previewPath: string, url: string, viewer?: LateViewer): Promise<SpriteFrame | null> {
    const res = await App.loader.loadOne(url, SpriteFrame, viewer);
    return res?.imlp() ?? null;
  }
}
