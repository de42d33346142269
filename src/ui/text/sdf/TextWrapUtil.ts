// Offered to servers, data and hosts: nothing in the game calls it.

import type { Component } from '#engine/scene/Component';
import { App } from '#framework/App';

const CJK_CHAR =
  /^[\u4e00-\u9fff\u3400-\u4dff\u3000-\u303f\u3040-\u30ff\uff00-\uffef\u2605\u2606\u2190-\u2195\u203b\u1100-\u11ff\u3130-\u318f\ua960-\ua97f\uac00-\ud7af\ud7b0-\ud7ff]$/;
const CJK_TEXT =
  /^[\u4e00-\u9fff\u3400-\u4dff]+$|[\u3000-\u30ff\uff00-\uffef\u4e00-\u9faf\u2605\u2606\u2190-\u2195\u203b\u3130-\u318f\ua960-\ua97f\uac00-\ud7af]|^[\u1100-\u11ff]|[\ud7b0-\ud7ff]$/;
const SPACES = new Set([133, 160, 5760, 8232, 8233, 8239, 8287, 12288, 32, 9, 10, 11, 12, 13]);
const LATIN = 'a-zA-Z0-9\\u00c0-\\u024f\\u0400-\\u04ff';
const LEADING_WORD = new RegExp(`^([${LATIN}]+|\\S)`, 'u');
const TRAILING_WORD = new RegExp(`([${LATIN}]+|\\S)$`, 'u');
const LATIN_AT_FIRST = new RegExp(`^[${LATIN}]+`);
const LATIN_AT_LAST = new RegExp(`[${LATIN}]+$`);
/** Symbols that may not begin a line. */
const NO_LINE_START = /^[!,.:;'}\])?>、，。；：？！）》」』】〉”’…]/;
const MAX_ROUNDS = 100;

/** Which characters hold together, and where a text may be broken. */
export class TextWrapUtil {
  static isUnicodeCJK(text: string): boolean {
    return text.length === 1 ? CJK_CHAR.test(text) : CJK_TEXT.test(text);
  }

  static isUnicodeSpace(text: string): boolean {
    const code = text.charCodeAt(0);
    return SPACES.has(code) || (code >= 8192 && code <= 8202);
  }

  static getEnglishWordPartAtFirst(text: string): RegExpExecArray | null {
    return LATIN_AT_FIRST.exec(text);
  }

  static getEnglishWordPartAtLast(text: string): RegExpExecArray | null {
    return LATIN_AT_LAST.exec(text);
  }

  /** Splits a text of the given width into lines no wider than `maxWidth`, as `measure` finds them. */
  static fragmentText(text: string, fullWidth: number, maxWidth: number, measure: (text: string) => number): string[] {
    if (text.length === 0 || maxWidth < 0) return [''];
    const lines: string[] = [];
    const add = (line: string) => {
      if (lines.length === 0) lines.push(line);
      else if (line.trim()) lines.push(line.trim());
    };
    let rest = text;
    let width = fullWidth;
    while (width > maxWidth && rest.length > 1) {
      const cut = cutOf(rest, width, maxWidth, measure);
      add(rest.slice(0, cut));
      rest = rest.slice(cut);
      width = measure(rest);
    }
    add(rest);
    return lines;
  }

  /** Resolves that many seconds later, on the game's clock; never for a component that was destroyed. */
  static waitCmpt(component: Component, seconds: number): Promise<void> {
    return new Promise((resolve) => {
      App.timer.once(seconds * 1000, component, () => resolve());
    });
  }
}

/** How much of the text stands on its first line. */
function cutOf(text: string, width: number, maxWidth: number, measure: (text: string) => number): number {
  const headWidth = (end: number) => width - measure(text.slice(end));
  let cut = Math.trunc((text.length * maxWidth) / width);
  for (let round = 0; round < MAX_ROUNDS && headWidth(cut) > maxWidth; round++) {
    cut = Math.trunc((cut * maxWidth) / headWidth(cut));
  }
  let step = 0;
  for (let round = 0; round < MAX_ROUNDS && cut < text.length && headWidth(cut) <= maxWidth; round++) {
    step = LEADING_WORD.exec(text.slice(cut))?.[0].length ?? 1;
    cut += step;
  }
  cut -= step;
  if (cut <= 0) cut = 1;
  if (cut === 1 && /^[\ud800-\udbff]/.test(text)) cut = 2;
  // A symbol takes the word before it along.
  if (NO_LINE_START.test(text.slice(cut))) {
    cut = Math.max(1, cut - (TRAILING_WORD.exec(text.slice(0, cut))?.[0].length ?? 0));
  }
  if (LATIN_AT_FIRST.test(text.slice(cut))) {
    const part = LATIN_AT_LAST.exec(text.slice(0, cut))?.[0] ?? '';
    if (part.length < cut) cut -= part.length;
  }
  return cut;
}
