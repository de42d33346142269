import { Int, Lang, Text, table } from '../core/table';

/** Figures: their skeleton and pictures. */
export const RoleSkinLO = table('RoleSkinLO', {
  id: Int,
  name: Lang,
  URL: Text,
  bodyImg: Text,
  cardImg: Text,
  squareIcon: Text,
  circleIcon: Text,
});
