import { XMLValidator } from 'fast-xml-parser';
import { signsOf } from './core/signsOf';
import { Logger } from './Logger';

const PLACEHOLDER = /\$([1-9])/g;
const INVISIBLE = /[\u200b-\u200d\u202a-\u202e\u2060-\u2064\u2066-\u2069\ufeff]/g;
const EMOJI =
  /[\ud83c-\ud83e][\udc00-\udfff]|[0-9*#]\ufe0f\u20e3|[0-9#]\u20e3|[\u203c-\u3299]\ufe0f|[\u2122-\u2b55\u303d\u3030\u00a9\u00ae]/;

/** Formats numbers and names for players. */
export class StringUtil {
  static readonly numStrArr: readonly string[] = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
  static readonly chnUnitChar: readonly string[] = ['', '十', '百', '千'];

  /** Replaces $1 to $9 by the values, each only where it comes first. A value is never read as a template itself. */
  static formatStr(text: string, ...values: unknown[]): string {
    let filled = 0;
    return text.replace(PLACEHOLDER, (placeholder, digit) => {
      const bit = 1 << digit;
      if (digit > values.length || (filled & bit) !== 0) return placeholder;
      filled |= bit;
      return String(values[digit - 1]);
    });
  }

  /** For whole numbers from 0 to 9999. */
  static sectionToChinese(section: number): string {
    if (section === 0) return StringUtil.numStrArr[0];
    let text = '';
    let wasZero = true;
    for (let rest = section, place = 0; rest > 0; rest = Math.floor(rest / 10), place++) {
      const digit = rest % 10;
      if (digit > 0) text = `${StringUtil.numStrArr[digit]}${StringUtil.chnUnitChar[place]}${text}`;
      else if (!wasZero) text = `${StringUtil.numStrArr[0]}${text}`;
      wasZero = digit === 0;
    }
    return text.startsWith('一十') ? text.slice(1) : text;
  }

  static getChineseNum(value: number): string {
    return StringUtil.sectionToChinese(value);
  }

  /** Shortens numbers from five digits on to units of ten thousand. `isShort` is for fonts with digits only: "1d2w". */
  static num2Wan(value: number, isShort = false): string {
    return StringUtil.num2Wan2(value, isShort, 5);
  }

  /** Like `num2Wan`, for numbers with at least `threshold` digits. */
  static num2Wan2(value: number, isShort = false, threshold = 6): string {
    const whole = `${Math.floor(value)}`;
    if (whole.length < threshold) return whole;
    const isWan = whole.length < 9;
    const units = `${Math.floor(value / (isWan ? 1e3 : 1e7)) / 10}`;
    if (isShort) return `${units.replace('.', 'd')}${isWan ? 'w' : 'y'}`;
    return `${units}${isWan ? '万' : '亿'}`;
  }

  /** Two numbers by `num2Wan`, or both in full where the first would look as large as the second and isn't. */
  static num2WanPair(value: number, goal: number): [value: string, goal: string] {
    const [short, shortGoal] = [StringUtil.num2Wan(value), StringUtil.num2Wan(goal)];
    const isHidden = value < goal && short === shortGoal;
    return isHidden ? [`${Math.floor(value)}`, `${Math.floor(goal)}`] : [short, shortGoal];
  }

  /** Shortens only numbers from a hundred million on. */
  static num2Wan8(value: number): string {
    const whole = `${Math.floor(value)}`;
    return whole.length < 9 ? whole : `${Math.floor(value / 1e7) / 10}亿`;
  }

  /** A fraction in percent. */
  static num2Per(fraction: number, decimals = 1): string {
    return `${Number((fraction * 100).toPrecision(5)).toFixed(decimals)}%`;
  }

  /** Like `num2Per`, without a decimal of 0. */
  static num2Per2(fraction: number): string {
    return StringUtil.num2Per(fraction).replace('.0%', '%');
  }

  /** Writes a change with its sign: "+3", "-3", and "+0". */
  static signed(change: number): string {
    return change < 0 ? `${change}` : `+${change}`;
  }

  static formatNumber(value: number, decimals: number): string {
    return decimals === 0 ? `${Math.round(value)}` : value.toFixed(decimals);
  }

  /** Adds zeros in front. Of a longer number only the last digits are kept. */
  static prefixInt(value: number, width: number): string {
    return `${value}`.padStart(width, '0').slice(-width);
  }

  static right(text: string, count: number): string {
    return text.slice(Math.max(0, text.length - count));
  }

  /** Cuts a text with more than `count` characters, and adds "...". */
  static goBeyondToPoint(count: number, text?: string | null): string {
    if (!text) return '';
    const signs = [...signsOf(text)];
    return signs.length <= count ? text : `${signs.slice(0, count).join('')}...`;
  }

  /** The display width: 2 for a Chinese character, 1 for a Latin one. */
  static getSize(text: string): number {
    let size = 0;
    for (let i = 0; i < text.length; i++) size += text.charCodeAt(i) > 127 ? 2 : 1;
    return size;
  }

  /** Whether the text is a whole number, which may be hexadecimal, such as "0x1f". */
  static fastCheckIsNumber(text: string): boolean {
    return text !== '' && /^-?(?:.X[0-9A-F]*|[0-9]*)$/i.test(text);
  }

  static removeHTML(text: string): string {
    return text.replace(/<[^>]+>/g, '');
  }

  static repBlank(text: string, replacement = ''): string {
    return text.replace(/\s/g, () => replacement);
  }

  static removeZeroWidthChars(text: string): string {
    return text.replace(INVISIBLE, '');
  }

  /** 0 for a valid name, 1 for one with a forbidden character, 2 for one with digits only. */
  static checkValidName(name: string): 0 | 1 | 2 {
    const visible = StringUtil.removeZeroWidthChars(name);
    if (/[^0-9A-Za-z\u4e00-\u9fa5]/.test(visible)) {
      Logger.log('仅支持汉字、字母和数字！');
      return 1;
    }
    if (/^[0-9]*$/.test(visible)) {
      Logger.log('不能全部是数字！');
      return 2;
    }
    return 0;
  }

  static containsEmoji(text?: string | null): boolean {
    return !!text && EMOJI.test(text);
  }

  /** How similar two texts are by the characters that both have, from 0 to 100. Undefined when one is empty. */
  static strSimilarity(first: string, second: string): number | undefined {
    if (!first || !second) return undefined;
    const [a, b] = [first.split('').sort(), second.split('').sort()];
    let matches = 0;
    for (let i = 0, k = 0; i < a.length && k < b.length; ) {
      const [left, right] = [a[i], b[k]];
      if (left === right) matches++;
      if (left <= right) i++;
      if (left >= right) k++;
    }
    return Math.round((matches / (a.length + b.length)) * 200);
  }

  /** Whether the text can stand in markup without escapes. */
  static isXMLString(text: string): boolean {
    return XMLValidator.validate(`<a>${text}</a>`) === true;
  }

  static bufferToString(buffer: ArrayBuffer | Uint8Array): string {
    return new TextDecoder().decode(buffer);
  }
}
