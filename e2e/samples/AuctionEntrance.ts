import { AuctionToFaceWin } from '#features/auction/view/AuctionToFaceWin';
import { App } from '#framework/App';
import { LayerType } from '#ui/layers/LayerType';
import type { Sample } from '../Sample';

/** `AuctionToFaceWin.openUI` would wait for the main scene. */
export const sample: Sample = async ({ login }) => {
  await login();
  App.gui.openUI(AuctionToFaceWin, LayerType.UI, false, true, null, 'FAMOUS_BOSS');
};
