import { list, Text, table } from '../core/table';

/** How an edition's treasure hunt looks. */
export const LouLanUIMainConfigLO = table('LouLanUIMainConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bgImg: Text,
  bgDiImg: Text,
  recordDkImg: Text,
  itemDiImg: Text,
  /** The bar that the draws fill: its track, and what fills it. */
  jinduDiImg: Text,
  jinduImg: Text,
  /** Colours of texts, each perhaps with one for the outline: the draws so far, their caption, the draws left today. */
  lotteryNumColor: list(Text),
  lotteryPreColor: list(Text),
  remainColor: list(Text),
  /** Colours of the hint that tells when the grand prize comes: the text, the count, the prize. */
  htmlColor: list(Text),
});
