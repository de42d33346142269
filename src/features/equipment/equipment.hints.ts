import { byId } from '#test/byId';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { EquipmentModule } from './EquipmentModule';

const model = () => EquipmentModule.ins;

export const hints: Hints = {
  journeys: [
    journey('EQUIPMENT', 'disintBtn', 'EquipmentBaseItem#1/checkBox', '确认分解'),
    journey(
      'EQUIPMENT',
      'tabPanel/洗练',
      'checkBtn',
      'EquipmentWashView/EquipmentBaseItem#1',
      'EquipmentWearReplaceWin/放入',
      'washBtn',
      'saveBtn',
    ),
    journey('EQUIPMENT', 'EquipmentBaseItem#1', 'wearBtn'),
  ],
  holdings: () => ({
    souls: {
      worn: model().equipmentTypeMap,
      bag: byId(model()['bag'], 'id'),
      levels: model()['equipemntRefineMap'],
      active: model().activeEquip,
    },
  }),
  windows: {
    EquipmentHandBooksWin: journey('EQUIPMENT', 'handBooksBtn'),
    EquipmentPreViewEntriesWin: journey('EQUIPMENT', 'handBooksBtn', 'EquipmentHandBookCell#1', 'handDetailBtn'),
    EquipmentStorageWin: journey('EQUIPMENT', 'storageAddBtn'),
    EquipmentWearReplaceWin: journey('EQUIPMENT', 'WEAPON#1/clickNode'),
  },
};
