import { Int, Lang, Text, table } from '../core/table';

/** Pieces of furniture. */
export const InstallationFurnitureConfigLO = table('InstallationFurnitureConfigLO', {
  id: Int,
  name: Lang,
  desc: Lang,
  icon: Text,
  quality: Int,
  /** The kind of building in which the piece stands, and the level of it that brings the piece. */
  installBaseId: Int,
  installLevel: Int,
  /** Its rows in the table of furniture levels. */
  levelType: Text,
  /** What each of its levels adds to the building's progress. */
  exp: Int,
});
