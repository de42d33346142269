import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';

const INN = 'house_11_1/clickBox';

export const hints: Hints = {
  journeys: [
    journey('INSTALLATION', INN, 'upgradImg', 'upgradView/立即完成'),
    journey('INSTALLATION', INN, 'StaffPlaceItem#1/clickBox', 'settledView/StaffCard#1'),
    journey('INSTALLATION', INN, 'StaffPlaceItem#1/clickBox', 'settledView/StaffCard#1', 'StaffPlaceItem#1/clickBox'),
    journey('INSTALLATION', INN, 'upgradImg', 'upgradView/立即完成', INN, 'detailView/提升'),
  ],
};
