import { UiId } from '#framework/UiId';
import type { FeatureEntry } from '#main/FeatureEntry';
import { AuctionTypeConfigLO } from '#tables/auction/AuctionTypeConfigLO';
import { AuctionMainBtn } from './AuctionMainBtn';
import { AuctionModule } from './AuctionModule';
import { AuctionMsg } from './AuctionMsg';
import './AuctionNetCmd';
import { AuctionScene } from './view/AuctionScene';

const WORLD_BOSS = 'FAMOUS_BOSS';

export const entry: FeatureEntry = {
  loops: [
    {
      order: 6,
      run(registry) {
        for (const { id, uiId } of AuctionTypeConfigLO.getAll()) {
          registry.regOpenView(uiId, AuctionScene, () => AuctionModule.ins.CheckBtnOpen(id), id);
        }
      },
    },
  ],
  buttons: (registry) => registry.regComponent(UiId.FAMOUS_BOSS_AUCTION, AuctionMainBtn),
  cards: (registry) =>
    registry.reg(UiId.FAMOUS_BOSS_AUCTION, {
      getEndTime: () => AuctionModule.ins.getStateTime(WORLD_BOSS),
      getTemplate: () => AuctionModule.ins.getOpenDesc(WORLD_BOSS),
    }),
  menuEvents: (registry) =>
    registry.reg(AuctionModule.ins, AuctionMsg.AUCTION_SINGLE_CHANGE, AuctionMsg.OnAuctionChange),
};
