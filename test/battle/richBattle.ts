import type { StageSetup } from './BattleStage';

const hit = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'], weight: 1 };
const passives = ['STEAL', 'BACK'];

/** Chance in everything, martial arts that cost MP, companions, pets, passives and buffs. */
export const RICH_BATTLE: StageSetup = {
  formulas: {
    'BATTLE:BASE_DAMAGE': (v) => (v['ATTACK'] ?? 0) * (1 + (v['EFFECT$CRIT_DAMAGE'] ?? 0)),
    'BATTLE:BLOCK_DAMAGE': (v) => (v['BASE_DAMAGE'] ?? 0) / 2,
    'BATTLE:EXTRA_DAMAGE': (v) => (v['BASE_DAMAGE'] ?? 0) / 4,
    'BATTLE:MP_UN_LINEAR': (v) => (v['COST_MP'] ?? 0) / (v['STANDARD_MP'] || 1),
    'BATTLE:THORNS_DAMAGE': (v) => (v['BASE_DAMAGE'] ?? 0) / 10,
    'EFFECT:CRIT_DAMAGE': 0.5,
    'WHETHER:BLOCK_CHANCE': (v) => v['D_BLOCK_RATE'] ?? 0,
    'WHETHER:CRIT_CHANCE': (v) => v['CRITICAL'] ?? 0,
    'WHETHER:EXTRA_CHANCE': (v) => v['EXTRA_CHANCE'] ?? 0,
    'WHETHER:HIT_CHANCE': (v) => 1 - (v['D_DODGE'] ?? 0),
  },
  skills: [
    { ...hit, id: 'ART', cd: 3000, costMp: 0.2, standardMp: 160, isPhsy: true },
    { ...hit, id: 'HELP', cd: 4000, breakOther: 1 },
  ],
  passives: [
    { id: 'STEAL', type: 'SUCK_MP', phases: ['EFFECT_ADJUST'], content: '30,0.5', times: 99, cd: 2000 },
    { id: 'BACK', type: 'BACK_MP', content: '0.5,0.2', times: 99 },
  ],
  buffs: [{ id: 'HUSH', effectType: 'SILENCE', buffType: 'TIME', layer: 1, time: 2000 }],
  starts: [{ id: 'HUSHED', initType: 'DELAY_BUFF', content: '1000,HUSH' }],
  attacker: {
    skillIds: ['DAO_NORMAL', 'ART'],
    passiveIds: passives,
    values: { HP: 3000, CRITICAL: 0.3, HASTE: 0.2, EXTRA_CHANCE: 0.2 },
  },
  attackers: [
    { type: 'PARTNER', skillIds: ['HELP'] },
    { type: 'PET', skillIds: ['HELP'] },
  ],
  defender: {
    skillIds: ['DAO_NORMAL', 'ART'],
    passiveIds: passives,
    initEffectIds: ['HUSHED'],
    values: { HP: 4000, BLOCK_RATE: 0.3, DODGE: 0.2, THORNS: 0.5, ATTACK: 110 },
  },
};
