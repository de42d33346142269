import type { WingCommands, WingInfo, WingLevel } from '#features/wing/records';
import type { AttrValue } from '#model/attribute/AttrValue';
import { WingModuleIdx as Idx } from '#net/protocol/WingModuleIdx';
import { moduleSkill } from '#tables/battle/moduleSkill';
import { WingLvUpConfigLO } from '#tables/wing/WingLvUpConfigLO';
import { WingSkinConfigLO } from '#tables/wing/WingSkinConfigLO';
import { WingSkinLevelConfigLO } from '#tables/wing/WingSkinLevelConfigLO';
import { WingStageUpLvConfigLO } from '#tables/wing/WingStageUpLvConfigLO';
import { WingValueConfigLO } from '#tables/wing/WingValueConfigLO';
import { ErrorCode } from '../game/errorCodes';
import { feature, refuse } from '../game/feature';
import { LEVELS_A_STAGE, WING_FOOD, WING_LEVEL, WING_SOUL, WING_STAGE_PILL, WING_STAGES } from '../tables/wing/wings';
import bag from './item';
import playerFeature from './player';

interface Wing extends WingInfo {
  skins: Record<string, number>;
}

export default feature<Wing, WingCommands>({
  module: Idx.MODULE,
  state: () => ({ lvVo: { exp: 0, level: 1, stage: 1 }, skinId: 1, skins: { 1: 0 } }),
  stages: {
    /** One level before the cap of its stage. */
    veteran(wing, player) {
      wing.lvVo = { exp: 80, level: 4 * LEVELS_A_STAGE - 1, stage: 4 };
      wing.skins = { 1: 0, 2: 2, 4: 5 };
      wing.skinId = 2;
      player.give(`2_${WING_FOOD}_300,2_${WING_STAGE_PILL}_12,2_${WING_SOUL}_60`);
    },
    wingLastStage(wing) {
      wing.lvVo = { exp: 0, level: WING_STAGES * LEVELS_A_STAGE, stage: WING_STAGES };
    },
    wingNoSkin(wing) {
      wing.skinId = 0;
    },
  },
  attrSource: 'WING',
  attrs: (wing, player) => (player.stateOf(playerFeature).playerVo.level >= WING_LEVEL ? attrsOf(wing) : []),
  answers: {
    /** When the player can't pay for all feedings, as many as they can pay for. */
    [Idx.WING_UP_LV]({ lvVo }, { times }, player) {
      const cap = stageOf(lvVo).maxLevel;
      const full = WingLvUpConfigLO.get(lvVo.level)?.tolExp ?? 0;
      if (lvVo.level >= cap && lvVo.exp >= full) refuse('瑞兽已达当前等级上限');
      const food = player.stateOf(bag).itemVos.find(({ baseId }) => baseId === WING_FOOD);
      const fed = Math.min(times, food?.amount || 1);
      const costs = player.take(WingValueConfigLO.WING_EXP_COST_TEMPLATE, fed);
      lvVo.exp = Math.min(full, lvVo.exp + fed * WingValueConfigLO.UP_LVE_EXP);
      if (lvVo.exp === full && lvVo.level < cap) Object.assign(lvVo, { exp: 0, level: lvVo.level + 1 });
      player.tell('WING_FEED', fed);
      player.tellReached('WING_LEVEL', lvVo.level);
      return { costs, infoVo: lvVo, activityExp: [1] };
    },
    /** The full level is used up: the new stage begins with its first level, as the comparison on the page promises. */
    [Idx.WING_UP_STAGE]({ lvVo }, _args, player) {
      const stage = stageOf(lvVo);
      const full = WingLvUpConfigLO.get(lvVo.level)?.tolExp ?? 0;
      if (!stage.costs || lvVo.level < stage.maxLevel || lvVo.exp < full) refuse(ErrorCode.FAILED);
      const costs = player.take(stage.costs);
      Object.assign(lvVo, { exp: 0, level: lvVo.level + 1, stage: lvVo.stage + 1 });
      player.tellReached('WING_LEVEL', lvVo.level);
      return { costs, infoVo: lvVo };
    },
    [Idx.UNLOCK_SKIN]({ skins, lvVo }, { skinId }, player) {
      const skin = WingSkinConfigLO.get(skinId) ?? refuse(ErrorCode.NOT_FOUND);
      if (skinId in skins || skin.unlockStage > lvVo.stage) refuse(ErrorCode.FAILED);
      const costs = player.take(skin.costs);
      skins[skinId] = 0;
      return { costs };
    },
    [Idx.LEVEL_UP_SKIN]({ skins }, { skinId }, player) {
      const stars = skins[skinId] ?? refuse(ErrorCode.NOT_FOUND);
      const costs = player.take(starsOf(skinId, stars)?.costs ?? refuse(ErrorCode.FAILED));
      skins[skinId] = stars + 1;
      return { costs };
    },
    [Idx.WEAR_SKIN](wing, { skinId }) {
      wing.skinId = skinId in wing.skins ? skinId : refuse(ErrorCode.NOT_FOUND);
      return null;
    },
  },
});

function stageOf({ stage }: WingLevel) {
  return WingStageUpLvConfigLO.get(stage) ?? refuse(ErrorCode.NOT_FOUND);
}

function starsOf(skinId: number, stars: number) {
  return WingSkinLevelConfigLO.getMultiOne(['wingSkinId', 'level'], [skinId, stars]);
}

function attrsOf({ lvVo, skins, skinId }: Wing): AttrValue[] {
  const followed = WingSkinConfigLO.get(skinId ?? 0);
  const level = followed && starsOf(followed.id, skins[followed.id] ?? 0)?.skillLevel;
  const skill = level ? moduleSkill(followed.skill, level) : undefined;
  return [
    WingLvUpConfigLO.get(lvVo.level)?.attributesByLevel,
    stageOf(lvVo).attributesByStage,
    ...Object.keys(skins).map((id) => WingSkinConfigLO.get(id)?.fixedValues),
    skill?.fixedValues,
  ].flatMap((attrs) => attrs ?? []);
}
