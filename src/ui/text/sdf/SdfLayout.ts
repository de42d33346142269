// Offered to servers, data and hosts: nothing in the game calls it.

import { App } from '#framework/App';
import { SdfFontConfig, type SdfLetterDefinition } from './SdfFontConfig';
import type { SdfLetterInfo } from './SdfLetterInfo';
import { type SdfHorizontalAlign, SdfOverflow, type SdfOverflowValue, type SdfVerticalAlign } from './SdfOverflow';
import { TextWrapUtil } from './TextWrapUtil';

/** The slant of italic letters. */
export const ITALIC_ANGLE = (12 * Math.PI) / 180;

/** What the layout reads of a text. */
export interface SdfLayoutInput {
  string: string;
  fontSize: number;
  lineHeight: number;
  spacingX: number;
  horizontalAlign: SdfHorizontalAlign;
  verticalAlign: SdfVerticalAlign;
  overflow: SdfOverflowValue;
  enableWrapText: boolean;
  enableItalic: boolean;
  enableUnderline: boolean;
  enableStrikethrough: boolean;
}

/** The length of the token that begins at `start`. */
type TokenRule = (start: number, end: number) => number;

const round2 = (value: number) => Math.round(value * 100) / 100;

/**
 * One pass that places every letter of a text on its lines. x grows from the start of the line, y upwards
 * from the top of the first line; the alignment comes on top of that.
 */
export class SdfLayout {
  letters: SdfLetterInfo[] = [];
  lineWidths: number[] = [];
  lineOffsets: number[] = [];
  letterOffsetY = 0;
  textHeight = 0;
  contentWidth: number;
  contentHeight: number;
  /** The size after the text was shrunk to fit. */
  fontSize: number;
  /** Units for one texel of the font. */
  scale: number;
  /** Beyond these the letters of a clamped text are cut. */
  tailoredTop = 0;
  tailoredBottom = 0;
  readonly labelWidth: number;
  readonly labelHeight: number;
  /** From the end of the last line's letters to the pen. */
  richTextDeltaX = 0;
  readonly underline: SdfLetterDefinition | undefined;
  private readonly ellipsis: SdfLetterDefinition | undefined;
  private readonly isWrapping: boolean;
  /** The height that counts for the number of lines before an ellipsis. */
  private readonly budgetHeight: number;

  constructor(
    private readonly input: SdfLayoutInput,
    private readonly font: SdfFontConfig,
    width: number,
    height: number,
  ) {
    const { overflow } = input;
    this.fontSize = input.fontSize;
    this.scale = this.fontSize / font.json.size;
    this.contentWidth = width;
    this.contentHeight = height;
    this.isWrapping =
      overflow === SdfOverflow.RESIZE_HEIGHT ||
      (input.enableWrapText && (overflow === SdfOverflow.CLAMP || overflow === SdfOverflow.ELLIPSIS));
    this.labelWidth = overflow === SdfOverflow.NONE ? 0 : width;
    this.labelHeight = overflow === SdfOverflow.NONE || overflow === SdfOverflow.RESIZE_HEIGHT ? 0 : height;
    this.budgetHeight = input.enableItalic ? height * Math.cos(ITALIC_ANGLE) : height;
    if (input.enableUnderline || input.enableStrikethrough) this.underline = this.needLetter('_');
    if (overflow === SdfOverflow.ELLIPSIS) this.ellipsis = this.needLetter('.');

    this.wrap(this.wordLength);
    if (overflow === SdfOverflow.SHRINK && this.fontSize > 0) this.shrink();
    this.align();
  }

  letterOf(info: SdfLetterInfo): SdfLetterDefinition | undefined {
    return this.font.getLetter(info.hash);
  }

  /** The shift by which a slanted letter of this height leans. */
  leanOf(height: number): number {
    return this.input.enableItalic ? (height / 2) * Math.sin(ITALIC_ANGLE) : 0;
  }

  /** A word, a Chinese sign, a space or a line end. A word wider than a line is cut where the line ends. */
  private readonly wordLength: TokenRule = (start, end) => {
    const { string, spacingX } = this.input;
    const first = string[start];
    const letter = this.font.getLetter(SdfFontConfig.keyOf(first));
    if (isTokenOfItsOwn(first) || !letter) return 1;
    let pen = letter.xAdvance * this.scale + spacingX;
    let length = 1;
    for (let i = start + 1; i < end; i++) {
      const char = string[i];
      const next = this.font.getLetter(SdfFontConfig.keyOf(char));
      if (!next) break;
      const isTooWide = this.labelWidth > 0 && pen + next.xAdvance * this.scale > this.labelWidth;
      if (isTooWide && !TextWrapUtil.isUnicodeSpace(char)) return length;
      pen += next.xAdvance * this.scale + spacingX;
      if (isTokenOfItsOwn(char)) break;
      length++;
    }
    return length;
  };

  private wrap(tokenLength: TokenRule): void {
    const { string, lineHeight } = this.input;
    const lineStep = this.lineStep;
    const budget = this.ellipsis ? Math.max(1, Math.floor(this.budgetHeight / lineHeight)) : Number.POSITIVE_INFINITY;
    this.letters = [];
    this.lineWidths = [];
    const at = { pen: 0, right: 0, highest: 0, lowest: 0 };
    let line = 0;
    let longest = 0;
    const breakLine = () => {
      this.lineWidths.push(at.right);
      at.pen = at.right = 0;
      line++;
    };
    for (let i = 0; i < string.length; ) {
      if (string[i] === '\n') {
        if (line + 1 >= budget) {
          at.right = this.placeEllipsis(-line * lineStep, line);
          break;
        }
        breakLine();
        this.placePlaceholder(i++, line);
        continue;
      }
      const end = i + tokenLength(i, string.length);
      const token = this.placeToken(i, end, { ...at }, line, line + 1 >= budget);
      if (token === 'full') {
        at.right = this.placeEllipsis(-line * lineStep, line);
        break;
      }
      if (token === 'wrap') {
        breakLine();
        continue;
      }
      Object.assign(at, token);
      longest = Math.max(longest, at.right);
      i = end;
    }
    this.lineWidths.push(at.right);
    this.richTextDeltaX = at.pen - at.right;
    this.measure(longest, at);
  }

  /** The size of the text, which letters may overtop. */
  private measure(longest: number, { highest, lowest }: { highest: number; lowest: number }): void {
    this.textHeight = this.lineWidths.length * this.lineStep;
    this.contentWidth = this.labelWidth > 0 ? this.labelWidth : round2(longest);
    this.contentHeight = this.labelHeight > 0 ? this.labelHeight : round2(this.textHeight);
    this.tailoredTop = this.contentHeight;
    this.tailoredBottom = 0;
    if (this.input.overflow === SdfOverflow.CLAMP) return;
    if (highest > 0) this.tailoredTop += highest;
    if (lowest < -this.textHeight) this.tailoredBottom = this.textHeight + lowest;
  }

  /** Places the letters of a token, or says that it begins a new line or that the text ends before it. */
  private placeToken(
    start: number,
    end: number,
    at: { pen: number; right: number; highest: number; lowest: number },
    line: number,
    isLastLine: boolean,
  ): typeof at | 'wrap' | 'full' {
    const { string, spacingX } = this.input;
    const lineStart = at.pen;
    const lineY = -line * this.lineStep;
    for (let i = start; i < end; i++) {
      const char = string[i];
      const hash = SdfFontConfig.keyOf(char);
      const letter = char === '\r' ? undefined : this.font.getLetterDefinitionForChar(char);
      if (!letter) {
        this.placePlaceholder(i, line);
        if (char !== '\r') App.log.log(`Can't find letter definition in textures. letter: ${char}`);
        continue;
      }
      const lean = this.leanOf(letter.h * this.scale);
      const x = at.pen + letter.offsetX * this.scale + lean;
      const right = x + (letter.xAdvance - letter.offsetX) * this.scale;
      if (this.labelWidth > 0 && right > this.labelWidth) {
        if (this.ellipsis && (!this.isWrapping || isLastLine)) return 'full';
        if (this.isWrapping && lineStart > 0 && !TextWrapUtil.isUnicodeSpace(char)) return 'wrap';
      }
      const y = lineY - letter.offsetY * this.scale;
      this.letters[i] = {
        char,
        hash,
        valid: letter.valid,
        line,
        x,
        y,
        quadsIndex: 0,
        hasQuad: false,
        visible: true,
      };
      at.pen += letter.xAdvance * this.scale + spacingX;
      at.right = at.pen + lean;
      at.highest = Math.max(at.highest, y);
      at.lowest = Math.min(at.lowest, y - letter.h * this.scale);
    }
    return at;
  }

  /** Takes letters back until three full stops fit behind the rest. Returns the pen after them. */
  private placeEllipsis(lineY: number, line: number): number {
    const dot = this.ellipsis as SdfLetterDefinition;
    const { letters, scale } = this;
    const { spacingX } = this.input;
    const step = dot.xAdvance * scale + spacingX;
    let pen = 0;
    for (; letters.length > 0; letters.pop()) {
      const last = letters.at(-1) as SdfLetterInfo;
      const letter = this.letterOf(last);
      pen = last.x + ((letter?.xAdvance ?? 0) - (letter?.offsetX ?? 0)) * scale + spacingX;
      if (this.labelWidth <= 0 || this.labelWidth >= last.x + (letter?.w ?? 0) * scale + step * 3) break;
    }
    if (letters.length === 0) pen = 0;
    for (let i = 0; i < 3; i++) {
      letters.push({
        char: '.',
        hash: SdfFontConfig.keyOf('.'),
        valid: true,
        line,
        x: pen + dot.offsetX * scale,
        y: lineY - dot.offsetY * scale,
        quadsIndex: 0,
        hasQuad: false,
        visible: true,
      });
      pen += step;
    }
    return pen;
  }

  private placePlaceholder(index: number, line: number): void {
    const char = this.input.string[index];
    const hash = SdfFontConfig.keyOf(char);
    this.letters[index] = { char, hash, valid: false, line, x: 0, y: 0, quadsIndex: 0, hasQuad: false, visible: true };
  }

  /** Once, and never larger than asked. */
  private shrink(): void {
    const widest = Math.max(...this.lineWidths);
    const fit = Math.min(
      this.textHeight > this.contentHeight ? this.contentHeight / this.textHeight : 1,
      widest > this.contentWidth ? this.contentWidth / widest : 1,
    );
    if (fit === 1) return;
    this.scale *= fit;
    this.fontSize = this.scale * this.font.json.size;
    this.wrap(this.wordLength);
  }

  private align(): void {
    const { horizontalAlign, verticalAlign } = this.input;
    const share = horizontalAlign === 'LEFT' ? 0 : horizontalAlign === 'CENTER' ? 0.5 : 1;
    this.lineOffsets = this.lineWidths.map((width) => (this.contentWidth - width) * share);
    const blank = this.contentHeight - this.textHeight + this.lineStep - this.fontSize;
    const down = verticalAlign === 'TOP' ? 0 : verticalAlign === 'CENTER' ? blank / 2 : blank;
    this.letterOffsetY = this.contentHeight - down;
  }

  private get lineStep(): number {
    return this.input.lineHeight * (this.input.overflow === SdfOverflow.SHRINK ? this.scale : 1);
  }

  private needLetter(char: string): SdfLetterDefinition | undefined {
    const letter = this.font.getLetter(SdfFontConfig.keyOf(char));
    if (!letter) App.log.log(`Can't find letter definition in textures. letter: ${char}`);
    return letter;
  }
}

function isTokenOfItsOwn(char: string): boolean {
  return char === '\n' || TextWrapUtil.isUnicodeCJK(char) || TextWrapUtil.isUnicodeSpace(char);
}
