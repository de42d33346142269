import { openActivity } from '#features/lottery/common/openActivity';
import { UiId } from '#framework/UiId';
import { journey } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { LotteryGrandParser } from './hunt/LotteryGrandParser';

/** It comes after the login, once a day. */
const greeting = (uiId: UiId) => journey('main', () => openActivity(uiId, LotteryGrandParser)?.openPopFace());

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
