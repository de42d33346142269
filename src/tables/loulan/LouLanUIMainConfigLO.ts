import { list, Text, table } from '../core/table';

/** How an edition's treasure hunt looks. */
export const LouLanUIMainConfigLO = table('LouLanUIMainConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bgImg: Text,
  bgDiImg: Text,
  recordDkImg: Text,
  itemDiImg: Text,
  /** Of the bar that the draws fill: its track and what fills it. */
  jinduDiImg: Text,
  jinduImg: Text,
  /** Each a text's colour, and perhaps that of its outline: how often was drawn, its caption, how often it may be today. */
  lotteryNumColor: list(Text),
  lotteryPreColor: list(Text),
  remainColor: list(Text),
  /** Of the hint when the grand prize comes: the text, the count, the prize. */
  htmlColor: list(Text),
});
