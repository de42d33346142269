import { UiId } from '#framework/UiId';
import { GuideScript } from '#main/guides/GuideScript';
import { CommonBuyWin } from './view/CommonBuyWin';
import { MallScene } from './view/MallScene';

/** Its parameter is a mall's id and a goods' id. */
export class MallExchangeItemsGuide extends GuideScript {
  override addStepRun(): void {
    const [mallId = '', goodsId = ''] = this.params;
    const isShown = this.holds(MallScene, (scene) => scene.checkOpenMall(mallId));
    this.viaCultivation(UiId.MALL_ENTER, MallScene);
    this.press(MallScene, (scene) => scene.getTabBtn(mallId), isShown);
    this.press(MallScene, (scene) => scene.getMallCommonView().getGoodsNodeById(goodsId), CommonBuyWin);
    this.press(CommonBuyWin, (win) => win.getBuyBtn());
  }
}
