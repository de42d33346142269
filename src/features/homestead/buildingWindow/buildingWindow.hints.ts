import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { InstallationModule } from '../buildings/InstallationModule';
import { InsBuildSystemUpgradSuccScene } from './view/InsBuildSystemUpgradSuccScene';

const INN = 'house_11_1/clickBox';
const hall = () => InstallationModule.ins.getIndexVoData(1, 1);

export const hints: Hints = {
  journeys: [
    journey('INSTALLATION', INN, 'upgradImg', 'upgradView/立即完成'),
    journey(
      'INSTALLATION',
      INN,
      'InsBuildSystemSettledPlayerStateItem#1/clickBox',
      'settledView/InstallationSettledSelectItem#1',
    ),
    journey(
      'INSTALLATION',
      INN,
      'InsBuildSystemSettledPlayerStateItem#1/clickBox',
      'settledView/InstallationSettledSelectItem#1',
      'InsBuildSystemSettledPlayerStateItem#1/clickBox',
    ),
    journey('INSTALLATION', INN, 'upgradImg', 'upgradView/立即完成', INN, 'detailView/提升'),
  ],
  windows: {
    InsBuildUpgradMainScene: journey('INSTALLATION', INN),
    InstallationSettledStageWin: journey(
      'INSTALLATION',
      INN,
      'InsBuildSystemSettledPlayerStateItem#1/clickBox',
      'settledView/stageBtn',
    ),
    InstallationSettledSelectWin: journey(
      'INSTALLATION',
      () => hall()?.buildIconClick(),
      'tabBox/管理',
      'InsBuildSystemManageItem#1/InsBuildSystemManageSlotItem#1',
    ),
    InsBuildSystemUpgradSuccScene: journey('INSTALLATION', () => {
      const slot = hall();
      if (slot) InsBuildSystemUpgradSuccScene.openUI(slot, false);
    }),
  },
};
