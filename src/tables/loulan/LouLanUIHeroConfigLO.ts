import { list, Text, table } from '../core/table';

/** How an edition's hero trials look. */
export const LouLanUIHeroConfigLO = table('LouLanUIHeroConfigLO', {
  /** UI id of the tab. */
  id: Text,
  bgImg: Text,
  decorateImg: Text,
  nameDiImg: Text,
  preDiImg: Text,
  bossListDiImg: Text,
  itemCheckDiImg: Text,
  itemUnCheckImg: Text,
  /** Colours of a text and of its outline. */
  bossColor: list(Text),
  itemCheckNameColor: list(Text),
  itemUnCheckNameColor: list(Text),
});
