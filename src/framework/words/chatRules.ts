const DIGIT = '[0-9０-９①-⑨零〇一二三四五六七八九壹贰叁肆伍陆柒捌玖]';
const FOUR_DIGITS = new RegExp(`${DIGIT}(?:\\s*${DIGIT}){3,}`, 'g');

// Characters that sound like the two in "微信".
const WEI =
  '[微威危偎巍煨薇逶崴葳嵬隈溦烓为围违帏闱沩桅涠帷惟维潍伟尾纬委萎猥炜玮痿洧诿娓韪未位味胃谓喂尉蔚慰魏渭猬軎wW]';
const XIN = '[信衅囟芯焮心新欣辛锌馨昕歆鑫芯薪忻莘妡杺盺xX]';
const FIRST_OF_PAIR = `(?:${WEI}(?=\\s*${XIN})|${XIN}(?=\\s*${WEI}))`;
const PAIRS = new RegExp(`${FIRST_OF_PAIR}(?:\\s*${FIRST_OF_PAIR})*\\s*(?:${WEI}|${XIN})`, 'g');

/** Masks four or more digits in a row, also as words or with spaces between, as they may be contact numbers. */
export function processChatFourMessage(text: string): string {
  return text.replace(FOUR_DIGITS, '**');
}

/** Masks everything that sounds like the name of another messenger. */
export function processChatMessage(text: string): string {
  return text.replace(PAIRS, '**');
}
