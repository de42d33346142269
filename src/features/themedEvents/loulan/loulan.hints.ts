import { openActivity } from '#features/lottery/common/openActivity';
import { UiId } from '#framework/UiId';
import { ClientDataModule } from '#model/clientData/ClientDataModule';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { huntSilencedKey } from './hunt/huntSilencedKey';
import { LotteryGrandParser } from './hunt/LotteryGrandParser';

/** Shows the greeting that follows the day's first login. */
const greeting = (uiId: UiId) =>
  journey('main', () => {
    const parser = openActivity(uiId, LotteryGrandParser);
    if (parser) ClientDataModule.ins.setDayValue(huntSilencedKey(parser), false);
    parser?.openPopFace();
  });

export const hints: Hints = {
  journeys: [journey('LOULAN_HERO_TRIALS', 'attackBtn')],
  windows: {
    LoulanRecordWin: journey('LOULAN_LOTTERY_GRAND', 'recordBtn'),
    LotteryGrandToFaceWin: greeting(UiId.LOULAN_LOTTERY_GRAND),
    MartialArtsGoodOrEvilToFaceWin: greeting(UiId.LOULAN_LOTTERY_GRAND_2),
  },
  dots: {
    LoulanTreasureHuntView: ['emptyImg', 'oneBtn/drawBtn'],
    GrandChoiceWin: ['GrandChoiceItem#1', 'checkBtn'],
  },
};
