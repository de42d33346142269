import { type BattleRules, battleTables } from '#test/battle/battleTables';
import { initInfo, type UnitSetup } from '#test/battle/fighters';
import { figure } from '#test/bench/figure';
import { SHBattleScene } from './scene/SHBattleScene';

const attack = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'], weight: 1 };
const values = { HP: 1e9, HASTE: 0.3, CRITICAL: 0.3, BLOCK_RATE: 0.2, DODGE: 0.1, THORNS: 0.2, THORNS_DAMAGE: 0.1 };
const times = 99999;

const FEW: BattleRules['passives'] = [
  { id: 'STEAL', type: 'SUCK_MP', phases: ['EFFECT_ADJUST'], content: '20,0.5', times },
  { id: 'BACK', type: 'BACK_MP', content: '0.5,0.2', times },
];

const MANY: BattleRules['passives'] = [
  ...FEW,
  { id: 'PIERCE', type: 'IGNORE_DEFEND', phases: ['EFFECT_START'], content: '0.1', times },
  { id: 'EDGE', type: 'ADD_EFFECT_ATTR', phases: ['EFFECT_START'], content: 'CRITICAL,0.1', times },
  { id: 'CALM', type: 'T_HPPER_UNDER_ADD_EFFECT_ATTR', phases: ['EFFECT_START'], content: '0.3,HIT,0.1', times },
  { id: 'GUARD', type: 'DECREASE_CASTER_ATTR_CAST_MA', phases: ['EFFECT_START_DEFENCE'], content: 'HIT,0.1', times },
  { id: 'MORE', type: 'ADD_PER_DAMAGE', phases: ['EFFECT_ADJUST'], content: '0.1', priority: 5, times },
  { id: 'FINISH', type: 'ADD_PER_DAMAGE_TARGET_LOSE_HP_PER', phases: ['EFFECT_ADJUST'], content: '0.1,0.1,1', times },
  { id: 'CRIT', type: 'CRIT_ADD_PER_DAMAGE', phases: ['EFFECT_ADJUST_ENEMY'], content: '0.2', times },
  { id: 'SPLASH', type: 'SPLASH_DAMAGE', phases: ['EFFECT_ADJUST'], content: '0.2,ENEMIES,0.2', priority: 9, times },
  { id: 'LUCK', type: 'DAMAGE_WAVE', phases: ['EFFECT_ADJUST'], content: '0.9,1.1', times, pro: 0.5 },
  { id: 'LESS', type: 'DECREASE_PER_DAMAGE', phases: ['EFFECT_DEFENCE'], content: '0.1', times },
  { id: 'MIRROR', type: 'RE_DAMAGE', phases: ['EFFECT_DEFENCE'], content: '0.1', times, cd: 1000 },
  { id: 'SHAKE', type: 'BLOCK_RE_DAMAGE', phases: ['EFFECT_DEFENCE'], content: '0.5', times },
  { id: 'RAGE', type: 'HP_UNDER_CAST_BUFF', phases: ['EFFECT_DEFENCE'], content: '0.9,0.1,true,HUSH', times, cd: 5000 },
  { id: 'SUCK', type: 'SUCK', phases: ['EFFECT_END'], content: '0.05', times },
  { id: 'SLOW', type: 'REDUCE_MA_CD', phases: ['EFFECT_END'], content: '0.01', times },
  { id: 'HUSHED', type: 'PRO_CAST_BUFF_SELF', phases: ['EFFECT_END'], content: '0.05,false,HUSH', times, cd: 3000 },
  { id: 'PAIN', type: 'BE_HIT_ADD_ATTRS', phases: ['COST_HP'], content: 'CRITICAL:0.0001', times },
  { id: 'SONG', type: 'MP_DOWN_ADD_ATTRS', phases: ['SING'], content: '0.1,9;ATTACK:0.01', times },
];

/** A battle of players, companions, pets and monsters with equal attributes, in which nobody dies. */
function battle(passives: NonNullable<BattleRules['passives']>): () => void {
  const fighter: UnitSetup = {
    values,
    skillIds: ['DAO_NORMAL', 'ART', 'SHOUT'],
    passiveIds: passives.map(({ id }) => id),
  };
  const side: UnitSetup[] = [
    fighter,
    { ...fighter, type: 'PARTNER' },
    { ...fighter, type: 'PET' },
    { ...fighter, type: 'MONSTER' },
    { ...fighter, type: 'MONSTER' },
  ];
  battleTables({
    hasRealFormulas: true,
    skills: [
      { ...attack, id: 'ART', cd: 3000, costMp: 0.1, standardMp: 100, isPhsy: true },
      { ...attack, id: 'SHOUT', cd: 5000, breakOther: 1 },
    ],
    buffs: [{ id: 'HUSH', effectType: 'SILENCE', dispelType: 'HARMFUL', layer: 1, time: 500 }],
    passives,
  });
  const scene = new SHBattleScene();
  return () => {
    scene.initData(initInfo(side, side));
    scene.quickBattle();
  };
}

figure('a battle of 60 s, five against five, at once', { budget: 100 }, () => battle(FEW));
// The battle writes 36,000 records. The budget allows for machines that take twice as long to give memory for them.
figure('a battle with 20 passives for each fighter', { budget: 100 }, () => battle(MANY));
