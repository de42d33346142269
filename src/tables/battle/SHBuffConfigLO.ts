import { Int, list, Text, table } from '../core/table';

export const SHBuffConfigLO = table('SHBuffConfigLO', {
  id: Text,
  effectType: Text,
  /** ONCE: until removed. REPEAT: in ticks. Otherwise: for `time`. */
  buffType: Text,
  /** USEFUL, HARMFUL or empty. */
  dispelType: Text,
  group: Text,
  /** How many buffs of the group a unit can carry. */
  layer: Int,
  /** How many are added at a time. */
  addLayer: Int,
  content: Text,
  passiveId: Text,
  tags: list(Text),
  effectTimes: Int,
  /** ms: length of a tick or of the buff. */
  time: Int,
  effectId: Text,
});
