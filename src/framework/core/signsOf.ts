/** Characters that join others into one emoji: letters of a flag, skin tones, variation selectors and joiners. */
const JOINS = /\p{RI}|\p{Emoji_Modifier}|\p{VS}|\u20e3|\u200d|[\u{e0020}-\u{e007f}]/u;
/** One visible character. An emoji has at most eight parts. Other joined letters stay apart, so lines can break. */
const SIGN =
  /\p{RI}{2}|.(?:\p{Emoji_Modifier}|\p{VS}|\u20e3|\u200d\p{Extended_Pictographic}|[\u{e0020}-\u{e007f}]){0,7}/gsu;

/** The characters of a text as a reader counts them: an emoji is one, whatever it is made of. */
export function signsOf(text: string): Iterable<string> {
  return (JOINS.test(text) && text.match(SIGN)) || text;
}
