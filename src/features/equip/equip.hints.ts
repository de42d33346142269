import { App } from '#framework/App';
import wardrobe from '#sandbox/features/equip';
import { byId } from '#test/byId';
import { journey } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import type { PanelClass } from '#ui/UIHooks';
import { EquipAutoOperateMgr } from './EquipAutoOperateMgr';
import { EquipModule } from './EquipModule';
import { EquipReplaceScene } from './view/EquipReplaceScene';
import { EquipWearReplaceScene } from './view/EquipWearReplaceScene';

const closing = (cls: PanelClass) => () => App.gui.closeUI(cls);
const model = () => EquipModule.ins;

export const hints: Hints = {
  journeys: [
    journey(
      'main gearPending',
      'EquipWearReplaceScene/锻造',
      'openDecomposeBtn',
      'EquipDecomposeItem#1',
      'EquipDecomposeView/decomposeBtn',
    ),
    journey('main gearPending', 'EquipWearReplaceScene/replaceBtn'),
  ],
  holdings: () => ({
    gear: { worn: model()['worn'], offered: byId(model().newEquips, 'id'), levels: model().equipStageMap },
  }),
  withoutButton: { "gear's refinement is closed": 'Equip.REFINE_LEVEL Equip.REFINE_STAGE Equip.TRAMMELS_UP_LEVEL' },
  windows: {
    EquipDecomposeView: journey('EQUIP_ENTER', 'openDecomposeBtn'),
    EquipDetailWin: journey('EQUIP_ENTER', 'EquipSlotItem#1/qualityKImg'),
    EquipReplaceScene: journey('main gearPending', () => EquipReplaceScene.openUI(1, () => {})),
    EquipWearReplaceScene: journey('main gearPending', closing(EquipWearReplaceScene), () =>
      EquipWearReplaceScene.openUI(game.player.stateOf(wardrobe).curEquipInfos[0]?.id ?? 0, EquipAutoOperateMgr.ins),
    ),
  },
};
