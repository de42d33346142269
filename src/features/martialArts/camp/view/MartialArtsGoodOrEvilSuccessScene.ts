import { component } from '#engine/scene/ClassRegistry';
import { attrChanges } from '#model/attribute/attrChanges';
import { CBaseView } from '#ui/base/CBaseView';
import { bind, createView } from '#ui/layout/bind';
import { box, image, view } from '#ui/layout/pieces';
import { GrowthResultScene } from '../../growth/view/GrowthResultScene';
import { MartialArtsModule } from '../../model/MartialArtsModule';
import { MartialArtsUtil } from '../../model/MartialArtsUtil';
import type { MartialArtsVoData } from '../../model/MartialArtsVoData';
import { campLevelLo } from '../../model/rows/MartialArtsConfig';
import { MartialArtsBaseCell } from '../../view/cell/MartialArtsBaseCell';
import { shownValues } from '../campRows';
import { MartialArtsGoodOrEvilBannerItem } from './MartialArtsGoodOrEvilBannerItem';

declare module '#model/openView' {
  interface Views {
    MartialArtsGoodOrEvilSuccessScene: typeof MartialArtsGoodOrEvilSuccessScene;
  }
}

const CampLooksH = bind(
  CBaseView,
  {
    cardsBox: box(
      { x: 0, y: 0, w: 560, h: 336 },
      {
        beforeItem: view(() => MartialArtsBaseCell, { x: -168, y: 0, scale: 1.2 }),
        jianImg: image('arrow_better', { x: -24, y: 0, w: 48, h: 48, angle: -90 }),
        afterItem: view(() => MartialArtsBaseCell, { x: 144, y: 0, scale: 1.5 }),
      },
    ),
    bannerItem: view(() => MartialArtsGoodOrEvilBannerItem, { x: 0, y: 0 }),
  },
  { w: 560, h: 336 },
);

/** A card before and after its camp's last step, or the banner that it has now. */
@component('CampLooks')
class CampLooks extends CampLooksH {
  setData(card: MartialArtsVoData): void {
    this.bannerItem.setData(card);
    this.bannerItem.actionBox.visible = false;
    this.cardsBox.visible = !this.bannerItem.visible;
    this.afterItem.setData(card);
    this.beforeItem.setData(card);
    this.beforeItem.setCampIconData(card.baseLo, card.campVo.baseId, card.campVo.level - 1);
  }
}

/** What the choice of a camp, or a level of it, has brought. */
@component('MartialArtsGoodOrEvilSuccessScene')
export class MartialArtsGoodOrEvilSuccessScene extends GrowthResultScene {
  private looks: CampLooks | undefined;

  override onInit(): void {
    super.onInit();
    this.baseItem.visible = false;
    this.looks = createView(CampLooks);
    this.cardBox.addChildLast(this.looks);
  }

  override onRefresh(onlyId: number): void {
    const card = MartialArtsModule.ins.martialArtsVoToOnlyId(onlyId);
    if (!card) return;
    const { baseId, baseLo, level } = card.campVo;
    const reached = card.campVo.campLvLo();
    this.looks?.setData(card);
    this.showResult(card, {
      title: `${baseLo?.name ?? ''}晋升`,
      sound: 'zhaoshi_up',
      clip: 'animation2',
      changes: [
        { name: '等级', now: `${level - 1}`, next: `${level}` },
        ...attrChanges(shownValues(campLevelLo(baseId, level - 1)), shownValues(reached)),
      ],
      text: MartialArtsUtil.desc(reached?.skillTag2Lv),
    });
  }
}
