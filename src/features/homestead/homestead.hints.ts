import { journey, SURE } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { InstallationModule } from './buildings/InstallationModule';
import { FurnaceModule } from './furnace/FurnaceModule';
import { FurnaceAlchemyScene } from './furnace/view/FurnaceAlchemyScene';
import { PlantModule } from './plant/PlantModule';
import { PlantPrivilegeWin } from './plant/view/PlantPrivilegeWin';
import { TimeQueueModule } from './queues/TimeQueueModule';
import { TimeQueueType } from './queues/TimeQueueType';

const toFire = () => FurnaceAlchemyScene.openUI();

export const hints: Hints = {
  journeys: [
    journey('INSTALLATION', toFire, 'collectBtn'),
    journey('INSTALLATION', toFire, 'cancelBtn', SURE),
    journey('INSTALLATION', toFire, 'speedBtn', 'SpeedUpPickWin/useBtn'),
    journey('INSTALLATION coldFurnace', toFire, 'formulaBtn', 'FurnaceChooseAlchemyWin/sureBtn', 'smeltBtn'),
    journey('INSTALLATION coldFurnace', toFire, 'formulaBtn', '养气', 'FurnaceAlchemySecondTabItem#2', '激活'),
    journey('INSTALLATION', () => PlantPrivilegeWin.openUI(), 'PlantPrivilegeWin/buyBtn'),
    journey('INSTALLATION', 'stateBtn', 'TimeQueueStateItem#1/actionBtn', 'SpeedUpItem#1/useBtn'),
    journey(
      'INSTALLATION',
      'stateBtn',
      'TimeQueueStateItem#1/actionBtn',
      'pickBtn',
      'InstallationSpeedUpWin/finishBtn',
    ),
    journey('INSTALLATION', 'stateBtn', 'TimeQueueStateItem#2/actionBtn', 'TimeQueueHireWin/hireBtn'),
    journey('INSTALLATION', 'PlantSoilItem#7/clickBox', 'PlantSeedItem#2'),
    journey('INSTALLATION', 'PlantSoilItem#1/clickBox'),
    journey('INSTALLATION', 'PlantSoilItem#5/clickBox', 'SpeedUpPickWin/useBtn'),
    journey('INSTALLATION', 'PlantSoilItem#7/clickBox', 'storeBtn', 'PlantOrderItem#1/submitBtn'),
  ],
  holdings: () => ({
    buildings: InstallationModule.ins.slots.map(({ onlyId, level, furnitures, entryPetIds }) => [
      onlyId,
      level,
      furnitures,
      entryPetIds,
    ]),
    queues: TimeQueueModule.ins
      .timeQueueInfos(TimeQueueType.INSTALLATION)
      .map(({ key, endTime }) => ({ key, endTime })),
    furnace: FurnaceModule.ins.elixiSmeltInfo,
    crops: PlantModule.ins.soils.map((soil) => soil.getSeed() && [soil.getSeed()?.id, soil.ripeTime]),
    fruits: PlantModule.ins['fruits'],
  }),
  windows: {
    PlantStoreWin: journey('INSTALLATION', 'resoureBtn'),
    TimeQueueStateView: journey('INSTALLATION', 'stateBtn'),
    InstallationSpeedUpQueueWin: journey('INSTALLATION', 'stateBtn', 'TimeQueueStateItem#1/actionBtn'),
    InstallationSpeedUpWin: journey('INSTALLATION', 'stateBtn', 'TimeQueueStateItem#1/actionBtn', 'pickBtn'),
  },
  withoutButton: {
    'nobody helps yet, and nothing is decomposed or cancelled': [
      'TimeQueue.CANCEL_TIME_QUEUE TimeQueue.REQUEST_HELP TimeQueue.HELP_OTHER_SEED_UP',
      'Plant.DECOMPOSITION Plant.USE_GOLD_TO_SPEED_UP Furnace.USE_GOLD_TO_SPEED_UP',
    ].join(' '),
  },
};
