import { LayerType } from '#ui/layers/LayerType';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { TipsMgr } from '#ui/tips/TipsMgr';
import { TipsType } from '#ui/tips/TipsType';
import { ItemWindows } from './bag/ItemWindows';
import { ItemBoxChoiceWin } from './bag/view/ItemBoxChoiceWin';
import { ItemBoxOpenWin } from './bag/view/ItemBoxOpenWin';
import { ItemComposeWin } from './bag/view/ItemComposeWin';
import { ItemUseWin } from './bag/view/ItemUseWin';
import { RewardBoxPreviewWin } from './bag/view/RewardBoxPreviewWin';
import { GainWayWin } from './gainWay/view/GainWayWin';
import { lateModel } from './lateModel';
import { RewardHooks } from './reward/RewardHooks';

interface IdleRewards {
  drawItemIdleReward(itemId: number, amount: number): void;
}

/** What a tap on a thing opens. Parsers and items stand below their windows and know them by these slots. */
export function fillItemWindows(): void {
  RewardHooks.showTips = (node, parser, ...extra) => void TipsMgr.show(node, TipsType.REWARD_DETAIL, parser, ...extra);
  RewardHooks.showGainWays = (parser) => GainWayWin.openUI(parser);
  RewardHooks.showBoxContent = (parser) => RewardBoxPreviewWin.openUI(parser);
  ItemWindows.compose = (synthesisId) => ItemComposeWin.openUI(synthesisId);
  ItemWindows.openBox = (item) => WindowMgr.addPopUp(ItemBoxOpenWin, null, LayerType.UI_UP, item);
  ItemWindows.chooseFromBox = (item) => ItemBoxChoiceWin.openUI(item);
  ItemWindows.useIdleReward = (item) =>
    ItemUseWin.openUI(item.parser, (amount) => {
      lateModel<IdleRewards>('HangNetCmd')?.drawItemIdleReward?.(item.id, amount);
      ItemUseWin.closeUI();
    });
}
