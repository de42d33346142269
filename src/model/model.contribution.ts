import './reward/parsers/index';
import './bag/BagModule';
import './bag/view/BackpackWin';
import './cell/RewardBoxMartialArtsTagItem';
import './clientData/ClientDataModule';
import './gainWay/view/GainWayTipsItem';
import './gainWay/view/ItemGainTipsWin';
import './player/ChatBubbleConfig';
import './player/IconConfig';
import './player/IconOutLineConfig';
import { PlayerModule } from './player/PlayerModule';
import './rewardShow/ResultRewardGrid';
import './rewardShow/ResultRewardList';
import './rewardShow/RewardBezierDropItem';
import './rewardShow/RewardListScene';
import './vitality/VitalityModule';
import './wallet/CurrencyItemComp';
import './wallet/IntegralModule';
import type { LayerTypeValue } from '#ui/layers/LayerType';
import type { OpenCallback } from '#ui/layers/UIOpenResult';
import { UIHooks } from '#ui/UIHooks';
import { AttributeMgr } from './attribute/AttributeMgr';
import { AttrSourceType } from './attribute/AttrSourceType';
import { ConditionMgr } from './condition/ConditionMgr';
import { RewardShowModule } from './rewardShow/RewardShowModule';

type QueueArgs = [isForced?: boolean, callback?: OpenCallback | null, layer?: LayerTypeValue, ...params: unknown[]];

/** The models and reward types enter themselves when they are imported. */
export function register(): void {
  AttributeMgr.ins.register(AttrSourceType.PLAYER, () => PlayerModule.ins.getAttr());
  UIHooks.checkCondition = ConditionMgr.checkCondition;
  UIHooks.checkShowCondition = ConditionMgr.checkShowCondition;
  UIHooks.canHidePanel = RewardShowModule.isCanHidePanel;
  UIHooks.openQueued = (cls, args) => RewardShowModule.Open(cls, ...(args as QueueArgs));
}
