// Offered to servers, data and hosts: nothing in the game calls it.

import type { JsonAsset } from '#engine/assets/JsonAsset';
import type { Material } from '#engine/assets/Material';
import type { Texture2D } from '#engine/assets/Texture2D';
import type { DrawList } from '#engine/render/DrawList';
import { Renderer } from '#engine/render/Renderer';
import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { FontMgr } from '../FontMgr';
import { type Rgba, WHITE } from './Rgba';
import { SdfAssembler } from './SdfAssembler';
import { SdfFontConfig, type SdfFontData } from './SdfFontConfig';
import type { SdfLayout } from './SdfLayout';
import type { SdfLetterInfo } from './SdfLetterInfo';
import { type SdfHorizontalAlign, SdfOverflow, type SdfOverflowValue, type SdfVerticalAlign } from './SdfOverflow';
import { type SdfPosition, SdfRenderData } from './SdfRenderData';
import { type EffectGroup, SdfUniform } from './SdfUniform';
import { writeEffects, writePages } from './sdfMaterial';
import { watched } from './watched';

const laidOut = watched<SdfText>((text) => text.markForUpdateRenderData());
const coloured = watched<SdfText>((text) => text.markColorExtra());

/**
 * Text drawn from a distance-field font: sharp at every size, with outline, shadow and glow, and with each
 * letter within reach. Members of labels answer here too.
 */
@component('SdfText')
export class SdfText extends Renderer {
  @laidOut string = '';
  @laidOut horizontalAlign: SdfHorizontalAlign = 'LEFT';
  @laidOut verticalAlign: SdfVerticalAlign = 'TOP';
  @laidOut fontSize = 32;
  @laidOut lineHeight = 32;
  @laidOut spacingX = 0;
  @laidOut overflow: SdfOverflowValue = SdfOverflow.NONE;
  /** Counts for CLAMP and ELLIPSIS. */
  @laidOut enableWrapText = true;
  @laidOut enableItalic = false;
  @laidOut enableUnderline = false;
  @laidOut underlineOffset = 0;
  @laidOut enableStrikethrough = false;
  @laidOut strikethroughOffset = 0;
  /** Spreads four colours over each letter. */
  @coloured colorGradient = false;
  @coloured colorLB: Rgba = WHITE;
  @coloured colorRB: Rgba = WHITE;
  @coloured colorLT: Rgba = WHITE;
  @coloured colorRT: Rgba = WHITE;
  tmpUniform = new SdfUniform();
  /** The pages of the font. */
  textures: Texture2D[] = [];
  renderData: SdfRenderData | null = null;
  lettersInfo: SdfLetterInfo[] = [];
  /** From the end of the last line's letters to where the next text would go on. */
  richTextDeltaX = 0;
  private _font: JsonAsset | null = null;
  private _fontConfig: SdfFontConfig | null = null;
  private _customMaterial: Material | null = null;
  private _material: Material | null = null;
  private _actualFontSize = 0;
  private isColorExtraDirty = false;

  override onLoad(): void {
    if (!this._customMaterial || !this._font || !this._fontConfig) this.resetFontRes();
    this.tmpUniform.init(this);
  }

  override onEnable(): void {
    this.forceUpdateRenderData();
  }

  override lateUpdate(): void {
    this.updateRenderData();
    if (!this.isColorExtraDirty) return;
    this.isColorExtraDirty = false;
    SdfAssembler.updateColorExtra(this);
    this.markContent();
  }

  get font(): JsonAsset | null {
    return this._font;
  }

  /** Letters go on coming from the old font until `setFont` or `initFontConfig` reads the new one. */
  set font(value: JsonAsset | null) {
    if (this._font === value) return;
    this._font = value;
    this.renderData = null;
    this.forceUpdateRenderData();
  }

  get fontConfig(): SdfFontConfig | null {
    return this._fontConfig;
  }

  override get color(): string {
    return super.color;
  }

  /** As a new text does, a new colour ends what was done to single letters. */
  override set color(value: string) {
    if (super.color === value) return;
    super.color = value;
    this.markForUpdateRenderData();
  }

  /** Changes what is drawn alone: `color` stays, and so do single letters. */
  setEntityColor({ r, g, b }: Rgba): void {
    this.tint = r | (g << 8) | (b << 16);
    this.markContent();
  }

  /** The size of the letters after shrinking, as last laid out. */
  get actualFontSize(): number {
    return this._actualFontSize;
  }

  /** The size at which the font was drawn, -1 without a font. */
  get bmfontOriginalSize(): number {
    return (this._font?.json as SdfFontData | undefined)?.size ?? -1;
  }

  /** Shared by texts; each draws with an instance of its own. */
  get customMaterial(): Material | null {
    return this._customMaterial;
  }

  set customMaterial(value: Material | null) {
    if (this._customMaterial === value) return;
    this._customMaterial = value;
    this.updateMaterial();
  }

  /** This text's own instance of the material. */
  get material(): Material | null {
    return this._material;
  }

  // The names that labels have

  get isItalic(): boolean {
    return this.enableItalic;
  }
  set isItalic(value: boolean) {
    this.enableItalic = value;
  }

  get isUnderline(): boolean {
    return this.enableUnderline;
  }
  set isUnderline(value: boolean) {
    this.enableUnderline = value;
  }

  get underlineHeight(): number {
    return this.underlineOffset;
  }
  set underlineHeight(value: number) {
    this.underlineOffset = value;
  }

  get enableOutline(): boolean {
    return this.tmpUniform.enableOutline;
  }
  set enableOutline(value: boolean) {
    this.tmpUniform.enableOutline = value;
  }

  get outlineWidth(): number {
    return this.tmpUniform.outlineThickness * 10;
  }
  set outlineWidth(value: number) {
    this.tmpUniform.outlineThickness = value / 10;
  }

  get outlineColor(): Rgba {
    return this.tmpUniform.outlineColor;
  }
  set outlineColor(value: Rgba) {
    this.tmpUniform.outlineColor = value;
  }

  // Fonts

  setFont(font: JsonAsset | null, textures: Texture2D[]): void {
    if (!font || textures.length === 0) {
      App.log.error('params error!');
      return;
    }
    this._font = font;
    this.textures = textures;
    this._fontConfig = new SdfFontConfig(font.json as SdfFontData, textures);
    if (this.enabledInHierarchy) this.forceUpdateRenderData();
  }

  initFontConfig(textures: Texture2D[]): void {
    if (!this._font) return;
    this.textures = textures;
    this._fontConfig = new SdfFontConfig(this._font.json as SdfFontData, textures);
    this.renderData = null;
    this.forceUpdateRenderData();
  }

  /** Takes what is missing from the game's fonts. */
  resetFontRes(): void {
    const fonts = FontMgr.ins;
    if (!this._customMaterial && fonts?.fontMaterial) this.customMaterial = fonts.fontMaterial;
    if (!this._fontConfig && this._font && fonts && fonts.fontTextures.length > 0) {
      this.initFontConfig(fonts.fontTextures);
    }
  }

  // Layout and looks

  markForUpdateRenderData(): void {
    if (this.renderData) this.renderData.vertDirty = true;
  }

  markColorExtra(): void {
    this.isColorExtraDirty = true;
  }

  updateRenderData(isForced = false): void {
    if (isForced) {
      if (!this.renderData) this.requestRenderData();
      this.applyFontTextures();
    }
    if (!this.renderData?.vertDirty) return;
    SdfAssembler.updateRenderData(this);
    this.markContent();
  }

  requestRenderData(): SdfRenderData {
    this.renderData = new SdfRenderData();
    return this.renderData;
  }

  forceUpdateRenderData(): void {
    if (this.node) this.updateRenderData(true);
  }

  /** Called by the assembler in the middle of a layout. */
  takeLayout(layout: SdfLayout): void {
    this.lettersInfo = layout.letters;
    this._actualFontSize = layout.fontSize;
    this.richTextDeltaX = layout.richTextDeltaX;
    this.node.size(layout.contentWidth, layout.contentHeight);
  }

  updateMaterial(): void {
    if (!this._customMaterial) return;
    this._material = this._customMaterial.copy();
    writePages(this._material, this.textures);
    if (this.tmpUniform.comp) this.tmpUniform.init(this);
  }

  changeMaterialForDefine(): void {
    if (this.textures.length > 0) this.updateMaterial();
  }

  applyEffects(group: EffectGroup): void {
    if (!this._material) return;
    writeEffects(this._material, this.tmpUniform, group);
    this.markContent();
  }

  /** The component's colour as the letters are drawn in it. */
  get drawnColor(): Rgba {
    return { r: this.tint & 0xff, g: (this.tint >> 8) & 0xff, b: (this.tint >> 16) & 0xff, a: 255 };
  }

  override paint(list: DrawList): void {
    if (this.string && this._fontConfig && this.textures.length > 0) SdfAssembler.fillBuffers(this, list);
  }

  // Single letters, by their place in the text

  isVisible(index: number): boolean {
    return this.enabledInHierarchy && SdfAssembler.isVisible(this, index);
  }

  setVisible(index: number, visible: boolean): void {
    if (this.enabledInHierarchy) this.change(() => SdfAssembler.setVisible(this, index, visible));
  }

  getColorExtraVertices(index: number): Rgba[] | null {
    return this.enabledInHierarchy ? SdfAssembler.getColorExtraVertices(this, index) : null;
  }

  /** Bottom left, bottom right, top left, top right. */
  setColorExtraVertices(index: number, colors: readonly Rgba[]): void {
    if (this.enabledInHierarchy) this.change(() => SdfAssembler.setColorExtraVertices(this, index, colors));
  }

  getPosVertices(index: number): SdfPosition[] | null {
    return this.enabledInHierarchy ? SdfAssembler.getPosVertices(this, index) : null;
  }

  setPosVertices(index: number, positions: readonly SdfPosition[]): void {
    if (this.enabledInHierarchy) this.change(() => SdfAssembler.setPosVertices(this, index, positions));
  }

  private change(run: () => void): void {
    run();
    this.markContent();
  }

  private applyFontTextures(): void {
    this.markForUpdateRenderData();
    if (this.textures.length === 0) return;
    this.updateMaterial();
    if (this.renderData) SdfAssembler.updateRenderData(this);
  }
}
