import { writeEditorFile } from '#battle/sim/data/editor/editorFile';
import { SkillEditorConfig, SkillEditorUnitCfg } from '#battle/sim/data/SkillEditorConfig';
import type { DataFile } from '../content/dataFiles';
import { SKILLS } from '../skills/skills';

function content(): Uint8Array {
  const role = new SkillEditorUnitCfg(SkillEditorConfig.Skill_Editor_Role);
  for (const skill of SKILLS) role.skillObj.set(skill.skillId, skill);
  return writeEditorFile([role]);
}

export default { extension: 'bin', content } satisfies DataFile;
