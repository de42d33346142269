import { AttributeMgr } from '#model/attribute/AttributeMgr';
import { AttrSourceType } from '#model/attribute/AttrSourceType';
import scores from '#sandbox/tables/attribute/AttrFightFormulaConfigLO';
import formulas from '#sandbox/tables/attribute/FormulaLO';
import attributes from '#sandbox/tables/attribute/PlayValuesLO';
import kinds from '#sandbox/tables/gear/EquipConfigLO';
import levels from '#sandbox/tables/gear/EquipLevelConfigLO';
import qualities from '#sandbox/tables/gear/EquipQualityConfigLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { EquipModule } from './EquipModule';
import { EquipVoData } from './EquipVoData';

const piece = (id: number) => ({
  id,
  configId: 10 * (1 + (id % 8)) + 3,
  equipLv: 50,
  equipAttrs: [{ type: 'ATTACK', value: id }],
  equipRates1: [{ type: 'CRITICAL', value: 0.01 }],
});
const pieces = (from: number, count: number) => Array.from({ length: count }, (_, index) => piece(from + index));

figure('ten drops of gear judged beside fifty pending pieces, after a change of attributes', { budget: 2 }, () => {
  useTables(kinds, levels, qualities, formulas, scores, attributes);
  const gear = EquipModule.ins;
  const slots = pieces(8, 8).map((equipInfo, index) => [index + 1, { equipType: index + 1, level: 1, equipInfo }]);
  const slotInfos = Object.fromEntries(slots);
  gear.onInit({ dailyBuildAmount: 0, stage: 1, trammelsLevel: 0, slotInfos, curEquipInfos: pieces(100, 50) });
  AttributeMgr.ins.register(AttrSourceType.EQUIP, () => EquipModule.ins.getAttr());
  AttributeMgr.ins.registerEvent();
  const drops = pieces(200, 10).map((record) => EquipVoData.get(record));
  return () => {
    gear.checkFight(false);
    for (const drop of drops) {
      drop.clearData();
      gear.equip(drop, false);
      for (const pending of gear.newEquips) pending.checkDecompose();
    }
  };
});
