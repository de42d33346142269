import { App } from '#framework/App';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { HSkillConfigLO } from '#tables/battle/HSkillConfigLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { BattleUnitType } from '../../sim/data/BattleUnitType';
import { SkillEditorConfig } from '../../sim/data/SkillEditorConfig';
import { SHSkillType } from '../../sim/skill/SHSkillType';
import type { BaseBattleScene } from '../room/BaseBattleScene';
import type { RoundActor } from '../round/RoundActor';
import { NormalSkillView } from './NormalSkillView';
import { PartnerSkillView } from './PartnerSkillView';
import {
  DartsSkillView,
  EmptySkillView,
  NeiGongSkillView,
  PassiveSkillView,
  PetSkillView,
  QingGongSkillView,
} from './plainSkillViews';
import { presentationOf } from './presentationOf';
import type { RoundSkillView } from './RoundSkillView';
import { SkillShowType } from './SkillShowType';

const VIEWS: Record<SkillShowType, new () => RoundSkillView> = {
  Empty: EmptySkillView,
  NORMAL: NormalSkillView,
  DARTS: DartsSkillView,
  PARTNER: PartnerSkillView,
  NeiGong: NeiGongSkillView,
  QingGong: QingGongSkillView,
  PET: PetSkillView,
  PASSIVE: PassiveSkillView,
};

/** Creates the view of a unit's skill. The unit keeps it as long as it is on the stage. */
export class RoundSkillMgr {
  constructor(private readonly room: BaseBattleScene) {}

  getSkill(actor: RoundActor, skillId: string): RoundSkillView {
    if (actor.data.qingGong.some((art) => `${art.skillId}` === skillId)) {
      const effectId = SHPassiveConfigLO.get(skillId)?.effectId;
      const isShown = effectId && EffectShowConfigLO.get(effectId);
      return isShown ? this.getSkillCls(SkillShowType.QingGong, actor, effectId, skillId) : this.getEmptySkill(actor);
    }
    const lookId = presentationOf(actor, skillId);
    if (lookId && App.config?.isDebug && !SkillEditorConfig.ins.getSkillCfg(lookId, false)) {
      App.log.log(`${skillId}技能配置,编辑器技能配置不存在`);
    }
    if (lookId) return this.getSkillCls(showTypeOf(actor, skillId), actor, lookId, skillId);
    if (actor.type === BattleUnitType.PET) return this.getSkillCls(SkillShowType.PET, actor, skillId, skillId);
    const isMissed = actor.type === BattleUnitType.PLAYER || actor.type === BattleUnitType.PARTNER;
    if (isMissed && App.config?.isDebug) App.log.log(`${skillId}技能配置不存在`);
    return this.getEmptySkill(actor);
  }

  getEmptySkill(actor: RoundActor): RoundSkillView {
    return this.getSkillCls(SkillShowType.Empty, actor, SkillShowType.Empty, SkillShowType.Empty);
  }

  private getSkillCls(kind: SkillShowType, actor: RoundActor, lookId: string, skillId: string): RoundSkillView {
    const config = SkillEditorConfig.ins.getSkillCfg(lookId);
    const view = actor.getSkillBySkilId(skillId) ?? this.room.poolMgr.get(VIEWS[kind], actor, config, skillId);
    // The normal attack depends on the weapon.
    view.skillConfig = config;
    actor.addSkill(skillId, view);
    return view;
  }
}

function showTypeOf({ type }: RoundActor, skillId: string): SkillShowType {
  if (type === BattleUnitType.DARTS || type === BattleUnitType.PARTNER || type === BattleUnitType.PET) return type;
  const skillType = HSkillConfigLO.get(skillId)?.skillType;
  if (skillType === SHSkillType.DEFEND) return SkillShowType.NeiGong;
  return skillType === SHSkillType.PASSIVE ? SkillShowType.PASSIVE : SkillShowType.NORMAL;
}
