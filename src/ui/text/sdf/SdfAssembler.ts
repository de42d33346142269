// Offered to servers, data and hosts: nothing in the game calls it.

import type { DrawList } from '#engine/render/DrawList';
import { type Rgba, WHITE } from './Rgba';
import { SdfLayout } from './SdfLayout';
import type { SdfLetterInfo } from './SdfLetterInfo';
import { SdfQuads } from './SdfQuads';
import type { SdfPosition, SdfRenderData } from './SdfRenderData';
import type { SdfText } from './SdfText';
import { TextWrapUtil } from './TextWrapUtil';

/** The colours of a gradient over one letter: bottom left, bottom right, top left, top right. */
const gradientOf = (text: SdfText): readonly Rgba[] =>
  text.colorGradient ? [text.colorLB, text.colorRB, text.colorLT, text.colorRT] : [WHITE, WHITE, WHITE, WHITE];

/**
 * Makes the triangles of distance-field texts. Changes of single letters go straight into them and last
 * until the next layout.
 */
export class SdfAssembler {
  private static running: SdfText | null = null;

  /** Lays the text out anew when it has changed, and gives its node the size. */
  static updateRenderData(text: SdfText): void {
    const { renderData, fontConfig } = text;
    if (!renderData?.vertDirty || !fontConfig || SdfAssembler.running === text) return;
    SdfAssembler.running = text;
    try {
      const layout = new SdfLayout(text, fontConfig, text.w, text.h);
      text.takeLayout(layout);
      new SdfQuads(text, layout);
      SdfAssembler.updateColorExtra(text);
      renderData.vertDirty = false;
    } finally {
      SdfAssembler.running = null;
    }
  }

  /** Gradient and hidden letters; the bars below and through a text stay white. */
  static updateColorExtra(text: SdfText): void {
    const { renderData } = text;
    if (!renderData) return;
    for (const letter of text.lettersInfo) if (letter.hasQuad) colorLetter(text, renderData, letter);
  }

  /** Writes the text into the frame that is being drawn, after another one when both look the same. */
  static fillBuffers(text: SdfText, list: DrawList): void {
    const { renderData, material } = text;
    if (!renderData || !material) return;
    renderData.setColor(text.drawnColor);
    list.effect(material, renderData);
  }

  static isVisible(text: SdfText, index: number): boolean {
    return !!inkOf(text, index)?.visible;
  }

  static setVisible(text: SdfText, index: number, visible: boolean): void {
    const letter = inkOf(text, index);
    if (!letter || letter.visible === visible || !letter.hasQuad) return;
    letter.visible = visible;
    colorLetter(text, text.renderData as SdfRenderData, letter);
  }

  /** Null without such a letter. */
  static getColorExtraVertices(text: SdfText, index: number): Rgba[] | null {
    const letter = text.lettersInfo[index];
    return letter?.hasQuad ? (text.renderData as SdfRenderData).getColorExtra(letter.quadsIndex) : null;
  }

  static setColorExtraVertices(text: SdfText, index: number, colors: readonly Rgba[]): void {
    const letter = inkOf(text, index);
    if (letter?.hasQuad && colors.length === 4) text.renderData?.setColorExtra(letter.quadsIndex, colors);
  }

  /** Null without such a letter. */
  static getPosVertices(text: SdfText, index: number): SdfPosition[] | null {
    const letter = text.lettersInfo[index];
    return letter?.hasQuad ? (text.renderData as SdfRenderData).getPositions(letter.quadsIndex) : null;
  }

  static setPosVertices(text: SdfText, index: number, positions: readonly SdfPosition[]): void {
    const letter = inkOf(text, index);
    if (letter?.hasQuad && positions.length === 4) text.renderData?.setPositions(letter.quadsIndex, positions);
  }
}

/** The letter at the index, unless it is a space or the font lacks it. */
function inkOf(text: SdfText, index: number): SdfLetterInfo | undefined {
  const letter = text.lettersInfo[index];
  return letter?.valid && !TextWrapUtil.isUnicodeSpace(letter.char) ? letter : undefined;
}

function colorLetter(text: SdfText, data: SdfRenderData, letter: SdfLetterInfo): void {
  const colors = gradientOf(text);
  data.setColorExtra(letter.quadsIndex, letter.visible ? colors : colors.map((color) => ({ ...color, a: 0 })));
}
