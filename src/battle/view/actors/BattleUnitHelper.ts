import { Node } from '#engine/scene/Node';
import { App } from '#framework/App';
import { lateModel } from '#model/lateModel';
import { EffectShowConfigLO } from '#tables/battle/EffectShowConfigLO';
import { SHPassiveConfigLO } from '#tables/battle/SHPassiveConfigLO';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { addPicture } from '#ui/layout/pieces/picture';
import { NXImage } from '#ui/widgets/NXImage';
import type { BattleMAInfoVo } from '../../sim/data/BattleInitInfo';
import { SkillEditorConfig, type SkillEditorSkillCfg } from '../../sim/data/SkillEditorConfig';
import type { BattleActorBase } from './BattleActorBase';
import type { UnitArts } from './BattleUnitData';

const SHADOW = 'spine_jiaoxia_yingzi';
const ATTACK_TYPES = ['ZHANG_QUAN', 'QUN_GUN', 'DAO', 'JIAN', 'GUANG'];

/** Helper functions for the units of all rooms. */
export class BattleUnitHelper {
  /** Adds a shadow, which stays with its actor in the pool. */
  static addShadow(actor: BattleActorBase, width: number): void {
    if (!actor.shadow) {
      actor.shadow = new Node('shadow');
      addPicture(actor.shadow, SHADOW, true);
      actor.addChildAt(actor.shadow, 0);
    }
    actor.shadow.size(width, width / 2).layer = actor.layer;
  }

  /** Gives the shadow the colour of the unit's side. */
  static markSide({ shadow, isAttacker }: BattleActorBase): void {
    const picture = shadow?.getComponent(NXImage);
    if (picture) picture.skin = isAttacker ? 'battle_side_own' : 'battle_side_foe';
  }

  static getSkillMap(arts: readonly BattleMAInfoVo[] | null | undefined): UnitArts {
    const bySlot = [...(arts ?? [])].sort((a, b) => a.slotId - b.slotId);
    const skillMap = new Map<string, BattleMAInfoVo>();
    for (const art of bySlot) {
      const skillId = art.skillIds?.[0] ?? art.passiveIds?.find(isLightFoot);
      if (!skillId) continue;
      art.skillId = skillId;
      skillMap.set(`${skillId}`, art);
    }
    const ofTypes = (types: readonly string[]) =>
      bySlot.filter((art) => types.includes(MartialArtsConfigLO.get(art.baseId)?.battleType ?? ''));
    return {
      skillMap,
      attackSkills: ofTypes(ATTACK_TYPES),
      qingGong: ofTypes(['QING_GONG']),
      neiGong: ofTypes(['XIN_FA']),
    };
  }

  /** The entrance of the first martial art. Null if it has no visible one. */
  static getSkillConfigByInfos(arts: readonly BattleMAInfoVo[] | null | undefined): SkillEditorSkillCfg | null {
    const effectId = arts?.[0] && MartialArtsConfigLO.get(arts[0].baseId)?.effectId;
    const show = effectId ? EffectShowConfigLO.get(effectId) : undefined;
    const config = show && SkillEditorConfig.ins.getSkillCfg(show.id, false);
    return config?.effect_sing?.length ? config : null;
  }

  /** Shows or hides the layers that a battle covers. */
  static showOtherLayerUI(isShown: boolean): void {
    if (isShown && lateModel('BattleRoomMgr')?.isFighting) return;
    for (const type of [LayerType.MAP, LayerType.UI, LayerType.UI_UP]) {
      const layer = App.gui.getLayerByName(type);
      if (layer) layer.visible = isShown;
    }
    WindowMgr.ins.eventTopChanged();
  }
}

function isLightFoot(passiveId: string): boolean {
  const effectId = SHPassiveConfigLO.get(passiveId)?.effectId;
  return !!effectId && EffectShowConfigLO.get(effectId)?.skillType === 'QingGong';
}
