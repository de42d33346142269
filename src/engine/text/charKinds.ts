const CLOSING = '，。、；：？！）》」』】〉”’…—·,.;:?!)]}%';
const OPENING = '（《「『【〈“‘([{$￥';

/** Whether the character is as wide as it is high: Chinese characters, full-width punctuation and emojis. */
export function isWide(char: string): boolean {
  const code = char.codePointAt(0) as number;
  return (
    (code >= 0x1100 && code <= 0x115f) ||
    (code >= 0x2600 && code <= 0x27bf) ||
    (code >= 0x2e80 && code <= 0xa4cf) ||
    (code >= 0xac00 && code <= 0xd7a3) ||
    (code >= 0xf900 && code <= 0xfaff) ||
    (code >= 0xfe30 && code <= 0xfe6f) ||
    (code >= 0xff01 && code <= 0xff60) ||
    code >= 0x1f000 ||
    '“”‘’…—·※★☆→←↑↓'.includes(char)
  );
}

export function isHan(char: string): boolean {
  return char >= '\u4e00' && char <= '\u9fff';
}

export function isSpace(char: string): boolean {
  return char === ' ' || char === '\t' || char === '\u3000';
}

/** Whether the character ends a clause. */
export function endsClause(char: string): boolean {
  return '，。；：？！'.includes(char);
}

/** Whether a line can end between the two. Words aren't broken, and no line begins with closing punctuation. */
export function canBreakBetween(before: string, after: string): boolean {
  if (isSpace(after)) return false;
  if (isSpace(before)) return true;
  if (CLOSING.includes(after) || OPENING.includes(before)) return false;
  return isWide(before) || isWide(after);
}
