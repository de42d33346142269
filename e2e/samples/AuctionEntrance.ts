import { AuctionModule } from '#features/auction/AuctionModule';
import { AuctionToFaceWin } from '#features/auction/view/AuctionToFaceWin';
import type { Sample } from '../Sample';

export const sample: Sample = async ({ login }) => {
  await login();
  const site = AuctionModule.ins.getAuctionSite('FAMOUS_BOSS');
  if (site) AuctionToFaceWin.openUI(site);
};
