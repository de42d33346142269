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

/** Loads the game's fonts and keeps them for the whole run. */
export class FontMgr {
  static ins: FontMgr | null = null;
  static readonly Font_AB = 'font';
  static readonly FONT_NAME = 'default/font';
  static readonly TITLE_NAME = 'title/font';
  static readonly NUMBER_NAME = 'number/font';
  /** The title font begins with the characters that are needed first. These files add those of windows and the rest. */
  static readonly WINDOWS_NAME = 'titleWindows/font';
  static readonly REST_NAME = 'titleRest/font';

  /** Has only the characters of the game's name. Titles use it until the title font is loaded. */
  static nameAsset: TTFFont | null = null;

  /** The font of ordinary texts. Null stands for the device's own. */
  fontAsset: TTFFont | null = null;
  titleAsset: TTFFont | null = null;
  /** For numbers in battles. It shows "w", "e" and "b" as 万, 亿 and 暴. */
  numberAsset: TTFFont | null = null;
  /** Pages for distance-field texts that have no font of their own. */
  readonly fontTextures: Texture2D[] = [];
  fontMaterial: Material | null = null;
  private readonly late = new LateAssets(FontMgr.request);

  /**
   * Loads the fonts once. If one is missing, texts use the device's font; if only a bad line keeps it away, it is
   * loaded later.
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

  /** Loads another file of the title font. It has the same family name, so every title uses it. */
  loadSigns(path: string): Promise<void> {
    return this.loadFont(path, () => {});
  }

  /** Settles when the font has loaded or failed. If only a bad line keeps it away, it is loaded later. */
  private loadFont(path: string, take: (font: TTFFont) => void): Promise<void> {
    const use = (res: ResBase | null) => {
      if (!res) return;
      const font = res.imlp() as unknown as TTFFont;
      take(font);
      // Texts that were set before this have to be measured again.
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

  /** A picture for a rich text. If it is null, `viewer` may get it later. Only the editor uses the first parameter. */
  static async getSpriteFrameName(_previewPath: string, url: string, viewer?: LateViewer): Promise<SpriteFrame | null> {
    const res = await App.loader.loadOne(url, SpriteFrame, viewer);
    return res?.imlp() ?? null;
  }
}
