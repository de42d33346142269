import { onSimReset } from '../core/simReset';

/** Where a skill wants its caster to stand. */
export enum SkillPosType {
  /** Dashes in. */
  near = 0,
  /** Keeps its distance; the hit waits for the bullet. */
  track = 1,
  stillness = 2,
}

export interface SkillEditorDamageSection {
  /** Share of the skill's damage. */
  rate: number;
  /** ms after the release. */
  playTime: number;
}

/** Timing of one skill, in ms from its start. */
export class SkillEditorSkillCfg {
  skillPos = SkillPosType.stillness;
  singTime = 0;
  hitTime = 450;
  afterTime = 950;
  multiDamage: SkillEditorDamageSection[] | null = null;

  constructor(public skillId: string) {}

  /** Whether the section interrupts its target. No skill does: the skill table's own column decides alone. */
  getBreakOther(_section: number): boolean {
    return false;
  }
}

/** Measures and skills of one unit model. */
export class SkillEditorUnitCfg {
  width = 100;
  readonly height = 200;
  scale = 1;
  readonly skillObj = new Map<string, SkillEditorSkillCfg>();

  constructor(public origin: string) {}
}

/** The skill editor's data. Without its file every skill has the default timing, so battles run all the same. */
export class SkillEditorConfig {
  static readonly ins = new SkillEditorConfig();
  /** The model under which the editor keeps every skill of the game. */
  static readonly Skill_Editor_Role = 'Skill_Editor_Role';

  private readonly units = new Map<string, SkillEditorUnitCfg>();

  constructor() {
    onSimReset(() => this.units.clear());
  }

  setUnitConfig(unit: SkillEditorUnitCfg): void {
    this.units.set(unit.origin, unit);
  }

  /** An unknown model gets a record with defaults, which is kept. */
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
