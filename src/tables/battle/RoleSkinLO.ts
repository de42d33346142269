import { Int, Lang, Text, table } from '../core/table';

/** Figures. Their pictures are named after their id: see `RoleSkinConfig`. */
export const RoleSkinLO = table('RoleSkinLO', {
  id: Int,
  type: Int,
  /** Spelled so in the table. */
  skilId: Text,
  name: Lang,
  /** The skeleton. */
  model: Text,
});

/** The figure of every unit without one of its own. The skill editor keeps every skill under it. */
export const Skill_Editor_Role = '1';
