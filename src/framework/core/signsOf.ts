/** What makes one picture of several characters: a flag's letters, the tone of a skin, "in colour", "together". */
const JOINS = /\p{RI}|\p{Emoji_Modifier}|\p{VS}|\u20e3|\u200d|[\u{e0020}-\u{e007f}]/u;
/** No picture has more parts. Other words stay apart: a line must find places to break, however they are joined. */
const SIGN =
  /\p{RI}{2}|.(?:\p{Emoji_Modifier}|\p{VS}|\u20e3|\u200d\p{Extended_Pictographic}|[\u{e0020}-\u{e007f}]){0,7}/gsu;

/** The characters of a text as its reader counts them: an emoji is one, whatever it is made of. */
export function signsOf(text: string): Iterable<string> {
  return (JOINS.test(text) && text.match(SIGN)) || text;
}
