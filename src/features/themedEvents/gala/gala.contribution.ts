import { ActivityType } from '#features/activity/ActivityType';
import { BaseRankData } from '#features/ranking/BaseRankData';
import { RankType } from '#features/ranking/RankType';
import { TableRewardData } from '#features/ranking/reward/TableRewardData';
import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { RedPointTreeReg } from '#main/opening/RedPointTreeReg';
import { ItemWishBaseConfigLO } from '#tables/gala/ItemWishBaseConfigLO';
import { ItemWishRankConfigLO } from '#tables/gala/ItemWishRankConfigLO';
import { regEventTabs } from '../shared/EventTab';
import { GalaInfoTabBtn, GalaInfoView } from './GalaInfoView';
import { GALA_LOOK } from './galaLook';
import { ChargeRedPacketParser } from './packets/ChargeRedPacketParser';
import { GalaEnvelopView } from './packets/view/GalaEnvelopView';
import { LimitStoreParser } from './store/LimitStoreParser';
import { GalaLimitMallView } from './store/view/GalaLimitMallView';
import { ItemWishParser, openBanquet } from './wine/ItemWishParser';
import { GalaMainView } from './wine/view/GalaMainView';

export const entry: FeatureEntry = {
  parsers(registry) {
    registry.reg(ActivityType.ITEM_WISH, ItemWishParser);
    registry.reg(ActivityType.LIMIT_STORE, LimitStoreParser);
    registry.reg(ActivityType.CHARGE_RED_PACKET, ChargeRedPacketParser);
  },
  tabs(registry) {
    regEventTabs(registry, GALA_LOOK, {
      [UiId.GALA_MAIN]: GalaMainView,
      [UiId.GALA_LIMIT_MALL]: GalaLimitMallView,
      [UiId.GALA_ENVELOPE]: GalaEnvelopView,
    });
    registry.regView(UiId.GALA_INFO, GalaInfoView, GalaInfoTabBtn).injuectParams(UiId.GALA_INFO, GALA_LOOK);
    // The sign-in has no tab: its button stands beside the vat.
    for (const { linkUiid } of ItemWishBaseConfigLO.getAll()) {
      RedPointTreeReg.ins.insertRegistRedPoint(UiId.GALA_MAIN, linkUiid);
    }
  },
  ranks: (registry) => registry.reg(new BaseRankData(RankType.ITEM_WISH)),
  rankRewards(registry) {
    const rowsNow = () => ItemWishRankConfigLO.getMulti(['activityId'], [openBanquet()?.activityId ?? 0]);
    const bottomDesc = '<color=#5D6779>活动结束后通过邮件发送</color>';
    registry.reg(
      new TableRewardData(RankType.ITEM_WISH, () => [{ uiId: UiId.GALA_RANK_REW, rows: rowsNow(), bottomDesc }]),
    );
  },
};
