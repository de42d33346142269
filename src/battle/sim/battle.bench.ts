import { battleTables } from '#test/battle/battleTables';
import { initInfo, type UnitSetup } from '#test/battle/fighters';
import { figure } from '#test/bench/figure';
import { SHBattleScene } from './scene/SHBattleScene';

const attack = { selectChainId: 'ENEMIES', effectChainIds: ['HIT'], weight: 1 };
const values = { HP: 1e9, HASTE: 0.3, CRITICAL: 0.3, BLOCK_RATE: 0.2, DODGE: 0.1, THORNS: 0.2, THORNS_DAMAGE: 0.1 };
const fighter = { values, skillIds: ['DAO_NORMAL', 'ART', 'SHOUT'], passiveIds: ['STEAL', 'BACK'] };
const side: UnitSetup[] = [
  fighter,
  { ...fighter, type: 'PARTNER' },
  { ...fighter, type: 'PET' },
  { ...fighter, type: 'MONSTER' },
  { ...fighter, type: 'MONSTER' },
];

figure('a battle of 60 s, five against five, at once', { budget: 100 }, () => {
  battleTables({
    hasRealFormulas: true,
    skills: [
      { ...attack, id: 'ART', cd: 3000, costMp: 0.1, standardMp: 100, isPhsy: true },
      { ...attack, id: 'SHOUT', cd: 5000, breakOther: 1 },
    ],
    passives: [
      { id: 'STEAL', type: 'SUCK_MP', phases: ['EFFECT_ADJUST'], content: '20,0.5', times: 9999 },
      { id: 'BACK', type: 'BACK_MP', content: '0.5,0.2', times: 9999 },
    ],
  });
  const scene = new SHBattleScene();
  return () => {
    scene.initData(initInfo(side, side));
    scene.quickBattle();
  };
});
