interface Keyword {
  /** The keyword in lower case. */
  text: string;
  /** Index of the "*" that stands for any characters, or -1. */
  star: number;
}

/** Finds keywords in a text, whatever the case of its letters. If several match at a place, the shortest counts. */
export class KeywordIndex {
  private readonly byFirst = new Map<string, Keyword[]>();

  /** A word may contain one "*", which stands for any characters. */
  constructor(words: readonly string[]) {
    const texts = words.map((word) => foldCase(word.trim())).filter((text) => text !== '');
    texts.sort((a, b) => a.length - b.length || (a < b ? -1 : 1));
    for (const text of texts) {
      const first = text[0];
      const keyword = { text, star: text.indexOf('*') };
      const keywords = this.byFirst.get(first);
      if (keywords) keywords.push(keyword);
      else this.byFirst.set(first, [keyword]);
    }
  }

  /** Replaces each keyword in the text by marks. */
  replace(text: string, markFor: (length: number) => string): string {
    const folded = foldCase(text);
    let result = '';
    let copied = 0;
    for (let at = 0; at < text.length; ) {
      const length = this.lengthAt(folded, at);
      if (length === 0) {
        at++;
        continue;
      }
      result += text.slice(copied, at) + markFor(length);
      at += length;
      copied = at;
    }
    return copied === 0 ? text : result + text.slice(copied);
  }

  /** Length of the keyword at this place; 0 if there is none. */
  private lengthAt(folded: string, at: number): number {
    for (const keyword of this.byFirst.get(folded[at]) ?? []) {
      // The keywords are sorted by length, so the following ones don't fit either.
      if (keyword.text.length > folded.length - at) return 0;
      const length = matchLength(keyword, folded, at);
      if (length > 0) return length;
    }
    return 0;
  }
}

/** How many characters the keyword covers from this place on; 0 if it doesn't match. Its "*" stands for anything. */
function matchLength({ text, star }: Keyword, folded: string, at: number): number {
  if (star < 0) return folded.startsWith(text, at) ? text.length : 0;
  if (!folded.startsWith(text.slice(0, star), at)) return 0;
  const rest = text.slice(star + 1);
  if (rest === '') return folded.length - at;
  const found = folded.indexOf(rest, at + star);
  return found < 0 ? 0 : found + rest.length - at;
}

/** The text in lower case, with every character at its old index. */
function foldCase(text: string): string {
  const lower = text.toLowerCase();
  if (lower.length === text.length) return lower;
  // A few capital letters would become two characters, and are kept.
  return Array.from({ length: text.length }, (_, i) => {
    const letter = text[i].toLowerCase();
    return letter.length === 1 ? letter : text[i];
  }).join('');
}
