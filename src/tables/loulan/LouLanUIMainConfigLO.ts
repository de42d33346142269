import { list, Text, table } from '../core/table';

/** How an edition's treasure hunt looks. */
export const LouLanUIMainConfigLO = table('LouLanUIMainConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bgImg: Text,
  bgDiImg: Text,
  recordDkImg: Text,
  itemDiImg: Text,
  /** Colours of a text and of its outline. */
  htmlColor: list(Text),
});
