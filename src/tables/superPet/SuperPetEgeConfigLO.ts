import { Int, Lang, Text, table } from '../core/table';

/** Eggs by their item; `incubateTime` is in seconds. "Ege" is spelt as in the data. */
export const SuperPetEgeConfigLO = table('SuperPetEgeConfigLO', {
  id: Int,
  incubateTime: Int,
  egeModelURL: Text,
  egeImg: Text,
  egeMask: Text,
  egeDesc: Lang,
});
