import { Skill_Editor_Role } from '#tables/battle/RoleSkinLO';
import { onSimReset } from '../core/simReset';
import { readEditorFile } from './editor/editorFile';
import { SkillEditorSkillCfg, SkillEditorUnitCfg } from './editor/records';

export * from './editor/codes';
export * from './editor/records';

/** The data of the skill editor. Without its file all skills have the default timing, and battles still run. */
export class SkillEditorConfig {
  static readonly ins = new SkillEditorConfig();
  /** The model under which the editor stores all skills of the game. */
  static readonly Skill_Editor_Role = Skill_Editor_Role;

  private readonly units = new Map<string, SkillEditorUnitCfg>();

  constructor() {
    onSimReset(() => this.units.clear());
  }

  /** Replaces all data. A damaged file throws and changes nothing. */
  decodeData(bytes: ArrayBuffer | Uint8Array): ReadonlyMap<string, SkillEditorUnitCfg> {
    const units = readEditorFile(bytes);
    this.units.clear();
    for (const unit of units) this.units.set(unit.origin, unit);
    return this.units;
  }

  /** For an unknown model, creates and keeps a record with defaults. */
  getUnitConfig(origin: string | number | null | undefined): SkillEditorUnitCfg {
    const key = `${origin}`;
    let unit = this.units.get(key);
    if (!unit) {
      unit = new SkillEditorUnitCfg(key);
      this.units.set(key, unit);
    }
    return unit;
  }

  getSkillCfg(skillId: string | number): SkillEditorSkillCfg;
  getSkillCfg(skillId: string | number, createDefault: boolean): SkillEditorSkillCfg | undefined;
  getSkillCfg(skillId: string | number, createDefault = true): SkillEditorSkillCfg | undefined {
    const { skillObj } = this.getUnitConfig(SkillEditorConfig.Skill_Editor_Role);
    const key = `${skillId}`;
    let skill = skillObj.get(key);
    if (!skill && createDefault) {
      skill = new SkillEditorSkillCfg(key);
      skillObj.set(key, skill);
    }
    return skill;
  }
}
