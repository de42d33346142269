/** What makes one picture of several characters: a flag's letters, the tone of a skin, "in colour", "together". */
const JOINS = /\p{RI}|\p{EMod}|\p{VS}|\u20e3|\u200d/u;
const SIGN = /\p{RI}{2}|.(?:\p{EMod}|\p{VS}|\u20e3|\u200d\S)*/gsu;

/** The characters of a text as its reader counts them: an emoji is one, whatever it is made of. */
export function signsOf(text: string): Iterable<string> {
  return (JOINS.test(text) && text.match(SIGN)) || text;
}
