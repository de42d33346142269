import { Node } from '#engine/scene/Node';
import { journey, missing } from '#test/crawl/journey';
import type { Hints } from '#test/hints';
import { BagModule } from './bag/BagModule';
import { ItemBoxChoiceWin } from './bag/view/ItemBoxChoiceWin';
import { PlayerModule } from './player/PlayerModule';
import { VitalityModule } from './vitality/VitalityModule';
import { CurrencyMgr } from './wallet/CurrencyMgr';
import { IntegralModule } from './wallet/IntegralModule';

const use = (baseId: number) => () => BagModule.ins.getItemByBaseID(baseId)?.openUseWin(new Node());

export const hints: Hints = {
  journeys: [
    journey('BACKPACK', use(1304), 'useBtn'),
    journey('BACKPACK', use(1302), 'choiceList/plusBtn', 'useBtn'),
    journey('BACKPACK', use(1303), 'useBtn'),
    journey('BACKPACK', '碎片', 'composeAllBtn', 'useBtn'),
  ],
  holdings: () => ({
    player: { ...PlayerModule.ins['info'], fight: PlayerModule.ins.fight },
    wallet: CurrencyMgr.ins['amounts'],
    points: IntegralModule.ins['info'].integerInfo,
    stamina: new Map([...VitalityModule.ins.viltalityDict].map(([id, { value }]) => [id, value])),
    bag: BagModule.ins.itemsMap.getValueObjs(),
  }),
  dots: { ItemBoxChoiceWin: ['choiceList/plusBtn', 'useBtn'] },
  withoutButton: {
    'the bag neither sells nor melts': 'Item.COMMAND_SELL_ITEM Item.COMMAND_SELL_ITEMS Item.COMMAND_RESOLVE',
    'a title is only changed for another': 'Player.COMMAND_TAKEOFF_TITLE',
    'no window changes sex, calling, suit or scenery':
      'Player.CHANGE_SEX Player.CHANGE_JOB Player.UP_LEVEL_SUIT Player.UNLOCK_SCENE Player.CHANGE_SCENE',
  },
  windows: {
    AccAttrBonusWin: journey('ROLE_ENTER', 'moreBtn'),
    BackpackBatchUseWin: journey('BACKPACK', 'openAllBtn'),
    GainWayWin: journey('LOTTERY_SELECT_BOX', 'itemBox'),
    ItemBoxChoiceWin: journey('main', () =>
      ItemBoxChoiceWin.openUI(
        BagModule.ins.itemsMap.getValues().find((item) => item.checkBoxType === 3) ?? missing('chest of choice'),
      ),
    ),
    ItemComposeWin: journey('BACKPACK', '碎片', 'BackpackCell#1/itemCell'),
    RewardBoxPreviewWin: journey('ACTIVITY_STAR', 'bestCell'),
    RewardListScene: journey('ACTIVITY_STAR', 'TaskRow#1/drawBtn'),
  },
};
