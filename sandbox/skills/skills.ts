import type { SkillEditorEffectCfg, SkillEditorSkillCfg } from '#battle/sim/data/SkillEditorConfig';
import type { BuiltInEffect } from '#battle/view/base/BuiltInEffect';
import { BUFF_LOOKS } from '../tables/battle/buffLooks';
import { ART_SKILLS } from './artSkills';
import { blow, shown } from './blow';
import { atCaster, bullet, worn, written } from './effectRecords';

const BLOWS = 'fx_battle_blows';
const SIGNS = 'fx_battle_signs';

const plain = (id: string, weapon: string) =>
  blow(id, {
    move: ['attack', 270, 760],
    isNear: true,
    hitsMs: [0],
    spark: [BLOWS, weapon, `hit_${weapon}`],
    release: [atCaster(BLOWS, `${weapon}Trail`)],
  });

const dart = (id: string, action: string) =>
  blow(id, {
    move: ['', 0, 500],
    hitsMs: [260],
    spark: [BLOWS, 'jian', 'hit_anqi'],
    release: [bullet(BLOWS, action, 1.8, 0.2)],
  });

const BUILT_IN: Record<keyof typeof BuiltInEffect, SkillEditorEffectCfg> = {
  HuDun: worn(SIGNS, 'shield', { loop: true }),
  HuDun_Hit: worn(SIGNS, 'shieldHit'),
  HuDun_Destroy: worn(SIGNS, 'shieldBreak'),
  Zi_Po: written(SIGNS, 'broken'),
  Zi_Zhan: written(SIGNS, 'slain'),
  Hit_HUO: worn(SIGNS, 'fire'),
  Hit_Bing: worn(SIGNS, 'ice'),
  Hit_Xuan: worn(SIGNS, 'dark'),
  Hit_Du: worn(SIGNS, 'venom'),
  ZHILIAO: worn(SIGNS, 'heal'),
  ShanShen: atCaster(SIGNS, 'dodge'),
  WEIYI_PROCEED: atCaster(SIGNS, 'dash'),
};

/** Timing and look of every skill of the sample tables. */
export const SKILLS: readonly SkillEditorSkillCfg[] = [
  plain('DAO_NORMAL', 'dao'),
  plain('JIAN_NORMAL', 'jian'),
  plain('GUN_NORMAL', 'gun'),
  plain('KONG_NORMAL', 'quan'),
  blow('HANG_NORMAL', { move: ['attack', 320, 1100], isNear: true, hitsMs: [0], spark: [BLOWS, 'claw', 'hit_claw'] }),
  dart('anqi_leaf', 'leaf'),
  dart('anqi_nail', 'nail'),
  ...ART_SKILLS,
  ...Object.entries(BUILT_IN).map(([id, effect]) => shown(id, effect)),
  ...Object.entries(BUFF_LOOKS).flatMap(([id, { aura }]) =>
    aura ? shown(`BUFF_${id}`, worn('fx_battle_auras', aura, { loop: true })) : [],
  ),
];
