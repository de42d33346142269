import { Ints } from '../core/columns';
import { Int, Lang, Text, table } from '../core/table';

/** Lines of the story. Those of one `plotId` are played in table order. */
export const PlotSettingLO = table('PlotSettingLO', {
  id: Int,
  plotId: Int,
  /** A `PlotType`. */
  type: Text,
  background: Text,
  /** Milliseconds before the line is shown. */
  delay: Int,
  name: Lang,
  content: Lang,
  /** Milliseconds after its last character. */
  closeTime: Int,
  bgSound: Text,
  voice: Text,
  /** A portrait, or "PLAYER" for the player's own. */
  roleImg: Text,
  /** "left"; anything else is the right side. */
  dir: Text,
  roleOffsetX: Int,
  dialogOffset: Ints,
});
