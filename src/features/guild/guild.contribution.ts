import { ChannelFlag } from '#framework/device/ChannelFlag';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { SdkFacade } from '#login/channel/SdkFacade';
import type { FeatureEntry } from '#main/FeatureEntry';
import { ConditionMgr } from '#model/condition/ConditionMgr';
import './CoprsResourceParser';
import './CorpsModule';
import './CorpsNetCmd';
import './bountyBar/CorpsBountyNetCmd';
import './melee/CorpsMeleeNetCmd';
import { guildConditions } from './conditions';
import { CorpsOneKeyApplyGuide } from './guides';
import { CorpsHallWin } from './hall/CorpsHallWin';
import { CorpsScene } from './hall/CorpsScene';
import './members/CorpsOtherInfoWin';

export function register(): void {
  ConditionMgr.register(guildConditions);
}

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.CORPS, CorpsScene);
    registry.regOpenView(UiId.CORPS_HALL, CorpsHallWin);
  },
  guildBuildings(registry) {
    const isOpen = () => !SdkFacade.checkFlag(ChannelFlag.SH_ON) && MainUIMgr.ins.checkFun(UiId.MALL_ENTER);
    registry.reg(UiId.MALL_ENTER, { isOpen });
  },
  guides: (registry) => registry.reg({ CorpsOneKeyApplyGuide }),
};
