import { MainUIMgr } from '#framework/MainUIMgr';
import martialArts from '#sandbox/features/martialArts';
import { byId } from '#test/byId';
import { journey, missing, some } from '#test/crawl/journey';
import { game } from '#test/driver/GameDriver';
import type { Hints } from '#test/hints';
import { MartialArtsModule } from './model/MartialArtsModule';

/** Opens a card in its own scene. */
export const openCard = (onlyId: () => number | undefined) => () =>
  MainUIMgr.ins.openFun('MARTIAL_ARTS_UPGRAD', [0, { onlyId: onlyId() }]);
export const openCardIn = (slot: number) => openCard(() => MartialArtsModule.ins.mainSlot2Id[slot]);
/** Any card, as the server has it. */
export const anyCard = () => game.player.stateOf(martialArts).vos[0] ?? missing('card');

/** The login data without what has a collection of its own. */
function school() {
  const { vos, equipVos, zhaoShiInfoMap, achievementInfos, drawAchievement, ...rest } = MartialArtsModule.ins.loginInfo;
  return rest;
}

export const hints: Hints = {
  journeys: [
    journey('MARTIAL_ARTS_UPGRAD', '皮肤', '洛水神女', 'MartialArtsSkinView/sureBtn', 'MartialArtsSkinView/sureBtn'),
  ],
  holdings: () => ({ cards: byId(MartialArtsModule.ins.cards, 'onlyId'), school: school() }),
  dots: { MartialArtsDeplaoyScene: some('MartialArtsDeplaoyOverItem', 9).slice(5) },
  windows: {
    MartialArtsDetailWin: journey('LOULAN_FUND', 'bestCell'),
    MartialArtsFeatureWin: journey('MARTIAL_ARTS_UPSTAR', 'texingBtn'),
    MartialArtsSectDetailWin: journey('MARTIAL_ARTS_ENTER', 'recommendBtn'),
    MartialArtsUpgradAttrChangeScence: journey('MARTIAL_ARTS_UPGRAD', 'upgradBtn'),
  },
};
