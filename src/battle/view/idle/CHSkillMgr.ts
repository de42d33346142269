import { SHBattleConfig } from '../../sim/data/SHBattleConfig';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';
import { presentationOf } from '../skills/presentationOf';
import type { CHActor } from './CHActor';
import { CHSkillView } from './CHSkillView';

/** Finds the views of skills in the idle battle. */
export class CHSkillMgr {
  /** A skill that the editor doesn't have is shown as a normal attack. The actor keeps the view. */
  getSkill(actor: CHActor, skillId: string): CHSkillView {
    const editor = SkillEditorConfig.ins;
    const config =
      editor.getSkillCfg(presentationOf(actor, skillId) ?? '', false) ??
      editor.getSkillCfg(SHBattleConfig.DEFAULT_NORMAL_SKILL_ID);
    const view = actor.skillMap.get(config.skillId) ?? actor.room.poolMgr.get(CHSkillView, actor, config);
    actor.skillMap.set(config.skillId, view);
    return view;
  }
}
