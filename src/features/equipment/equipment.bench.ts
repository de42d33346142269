import bases from '#sandbox/tables/gear/EquipmentBaseConfigLO';
import slots from '#sandbox/tables/gear/EquipmentTypeConfigLO';
import { EquipmentBaseConfigLO } from '#tables/gear/EquipmentBaseConfigLO';
import { figure } from '#test/bench/figure';
import { useTables } from '#test/useTables';
import { EquipmentModule } from './EquipmentModule';
import { EquipmentHandBookMgr } from './handbook/EquipmentHandBookMgr';
import { sortList } from './soulLists';

figure('a bag of 300 artifact souls sorted, and the handbook searched', { budget: 1 }, () => {
  useTables(bases, slots);
  const kinds = EquipmentBaseConfigLO.getAll().map(({ id }) => id);
  const curEquipInfos = Array.from({ length: 300 }, (_, index) => ({
    id: index + 1,
    configId: kinds[(7 * index) % kinds.length] ?? 0,
    level: 1 + (index % 20),
    locked: false,
    washTimes: 0,
  }));
  EquipmentModule.ins.onInit({ slotInfos: {}, curEquipInfos, historyEquipBaseIds: kinds, openSlotId: 0 });
  return () => [
    sortList(EquipmentModule.ins.getFilterEquipment()),
    EquipmentHandBookMgr.ins.handBookOneKeyActivateBaseId,
  ];
});
