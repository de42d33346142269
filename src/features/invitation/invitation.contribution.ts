import { UiId } from '#framework/UiId';
import { EnterGameSteps } from '#login/flow/EnterGameSteps';
import type { FeatureEntry } from '#main/FeatureEntry';
import { FissionModule } from './FissionModule';
import { FissionMsg, SubscribeMsg } from './FissionMsg';
import './FissionNetCmd';
import { Subscribe } from './Subscribe';
import { ApplettInviteWin } from './view/ApplettInviteWin';
import { CollectRewardWin } from './view/CollectRewardWin';
import { SidebarGiftBtn } from './view/SidebarGiftBtn';
import { SubscribeGiftBtn } from './view/SubscribeGiftBtn';
import { SubscribeGiftWin } from './view/SubscribeGiftWin';

export const entry: FeatureEntry = {
  opens(registry) {
    registry.regOpenView(UiId.FISSION_INVITE, ApplettInviteWin, () => FissionModule.ins.inviteIsOpen());
    registry.regOpenView(UiId.ENSHRINE, CollectRewardWin, () => FissionModule.ins.isOpenCollect());
    registry.regOpenView(UiId.SUBSCRIBE_GIFT, SubscribeGiftWin);
  },
  buttons: (registry) => registry.regComponent(UiId.SUBSCRIBE_GIFT, SubscribeGiftBtn),
  menuEvents: (events) => events.reg(FissionModule.ins, SubscribeMsg.ON_DRAW_REWARD, FissionMsg.FISSION_COLLECT_UPDATE),
};

export function register(): void {
  EnterGameSteps.fill({ checkSidebarGift: SidebarGiftBtn.checkOpenBtn });
  EnterGameSteps.greet('SUBSCRIBE_GIFT', () => {
    if (Subscribe.isGiftOffered()) SubscribeGiftWin.openUI();
  });
}
