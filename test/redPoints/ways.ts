import { HINTS } from '../hints';

const some = (name: string, count: number) => Array.from({ length: count }, (_, index) => `${name}#${index + 1}`);

/** Words that need no dot to say that they are the thing to do. */
export const PLAIN_DEED = /^(一键|全部|可|点击)?(领取|激活)$|^免费|^(确定|确认|保存结果)$|^一键(添加|同意|升级)$/;

/** Where one buys what is missing. They are closed again at once. */
export const SHOPS = ['GainWayWin', 'CommonBuyWin', 'ChargeWin', 'TestPayWin'];

/** Pictures that stand in the place of a dot. */
export const MARKS = ['red_dot', 'seal_合成', 'ui_emblem_present'];

/** A cell with this node is picked already: a tap would drop it. */
export const PICKED = 'markImg';

/**
 * Where the last dot ends before a choice, or before a button that is not the main one: what a player taps there, as
 * far as it is to be seen. By the view that asks.
 */
export const WAYS: Readonly<Record<string, readonly string[]>> = {
  ...Object.assign({}, ...HINTS.map(({ dots }) => dots)),
  AnsweringWin: ['继续', 'typeItem1', 'ansA', 'sureBtn'],
  DartsAssemblyView: ['oneKeyWearBtn'],
  DartsCompositeView: ['oneKeyBtn', 'compositeBtn'],
  DartsLotteryView: ['rightBtn'],
  DayGiftView: ['drawBtn'],
  GemstoneCompositeView: ['oneKeyPutBtn', 'compositeBtn'],
  ImmortalDetailScene: [
    'unlockBtn',
    'ImmortalRewItem',
    ...some('ImmortalGiftItem', 5).flatMap((gift) => [gift, 'manageBtn']),
  ],
  ItemBoxChoiceWin: ['choiceList/plusBtn', 'useBtn'],
  LotterySelectPrizeDetailWin: ['GrandChoiceItem#1', 'checkBtn'],
  LotterySelectView: ['下一轮', '点击选择大奖', '一键翻牌', ...some('LotterySelectCardItem', 24)],
  LuckyWheelWin: ['watchBtn', 'challegeBtn'],
  MartialArtsBoundaryWin: ['claimBox'],
  MartialArtsDeplaoyScene: some('MartialArtsDeplaoyOverItem', 9).slice(5),
  MartialArtsLotteryExchangeWin: ['MartialArtsLotteryExchangeItem#1', 'activeBtn'],
  MartialArtsUpStarCostsWin: [...some('MartialArtsUpStarSelectItem', 4), 'selectBtn'],
  MartialArtsZhaoshiSelectWin: ['穿戴#1'],
  SignView: ['SignDayItem/lightImg'],
  SuperPetIncubateView: [...some('eggBox', 4), 'SuperPetIncubateDenItem/addImg', 'maskBox'],
  SuperPetIncubateSelectDenWin: ['SuperPetIncubateSelectDenItem#1', 'startBtn'],
  SuperPetLearnView: ['SuperPetLearnBookItem#1', 'learnBtn'],
  SuperWheelWin: ['tenLotteryBox', 'oneLotteryBox'],
};
