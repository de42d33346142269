import type { BattleRecord } from '#battle/sim/data/BattleRecords';
import { SHBattleScene } from '#battle/sim/scene/SHBattleScene';
import { SHMonsterFactoryComp } from '#battle/sim/scene/SHMonsterFactoryComp';
import { SHPartnerCreateComp } from '#battle/sim/scene/SHPartnerCreateComp';
import { SHPlayerCreateComp } from '#battle/sim/scene/SHPlayerCreateComp';
import type { SHUnitInitData } from '#battle/sim/unit/SHUnitInitData';
import { RoleSkinLO } from '#tables/battle/RoleSkinLO';
import { rows } from '#tables/core/TableWriter';
import { HangMonsterConfigLO } from '#tables/hang/HangMonsterConfigLO';
import { HangMonsterLevelConfigLO } from '#tables/hang/HangMonsterLevelConfigLO';
import { HangMonsterSelectLO } from '#tables/hang/HangMonsterSelectLO';
import { HangMonsterShowOutLO } from '#tables/hang/HangMonsterShowOutLO';
import { type BattleRules, battleTables } from './battleTables';

const hero: SHUnitInitData = {
  baseId: 1,
  modelId: 1,
  weapon: null,
  skillIds: ['DAO_NORMAL'],
  values: { HP: 1000, HP_MAX: 1000, MP: 1000, ATTACK: 100 },
  fightScore: 1,
  type: 'PLAYER',
};

/** The endless battle of the main screen: block 1 sends waves of two or three wolves (model 5) of 150 HP. */
export function idleBattle(onReport: (record: BattleRecord) => void, rules: BattleRules = {}): SHBattleScene {
  const monsterSkill = { id: 'HANG_NORMAL', skillType: 'NORMAL', weight: 1, range: [210, 50] };
  battleTables({
    ...rules,
    skills: [{ ...monsterSkill, selectChainId: 'ENEMIES', effectChainIds: ['HIT'] }, ...(rules.skills ?? [])],
    more: [
      rows(RoleSkinLO, [{ id: 5 }]),
      rows(HangMonsterSelectLO, [{ id: 1, hangId: 1, ramdomList: [1] }]),
      rows(HangMonsterShowOutLO, [{ id: 1, group: [9], stepList: [[2, 3]], genList: [200] }]),
      rows(HangMonsterConfigLO, [{ id: 9, modeId: 5, dynamics: { HP: 1.5, ATTACK: 1, DEFEND: 1 } }]),
      rows(HangMonsterLevelConfigLO, [{ id: 1, fixed: { HP: 100, ATTACK: 5 } }]),
      ...(rules.more ?? []),
    ],
  });
  SHPlayerCreateComp.getPlayerData = () => hero;
  SHPartnerCreateComp.getPartnerData = () => ({ ...hero, type: 'PARTNER' });
  SHMonsterFactoryComp.getShowBlockLO = () => ({ id: 1, attrId: 1 });
  const scene = new SHBattleScene(1);
  scene.initData(null);
  scene.type = 'HANG_MONSTER';
  scene.action(onReport);
  return scene;
}
