// Offered to servers, data and hosts: nothing in the game calls it.

import { component } from '#engine/scene/ClassRegistry';
import { PetValueConfigLO } from '#tables/pet/PetValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { backed, box, column, template } from '#ui/layout/pieces';
import { UIUtil } from '#ui/UIUtil';
import { PetRefreshProbabilityItem } from './PetRefreshProbabilityItem';

const PetRefreshProbabilityViewH = bind(
  CBaseView,
  {
    clickBox: box({ sidedAlign: 0 }),
    containerBox: backed(column({ x: 144, y: 64, w: 320, pad: 24, gap: 4 }), LookPicture.tips),
    itemPrefab: template(() => PetRefreshProbabilityItem),
  },
  { w: 640, h: 944 },
);

/** The odds of a refresh, over the summon view until the next tap. */
@component('PetRefreshProbabilityView')
export class PetRefreshProbabilityView extends PetRefreshProbabilityViewH {
  override onInit(): void {
    const qualities = PetValueConfigLO.PET_LOTTERY_PROBABILITY?.keys ?? [];
    UIUtil.simpleReuse(this.containerBox, [], this.itemPrefab, qualities, (item: PetRefreshProbabilityItem) =>
      item.setData(item.dataSource),
    );
  }

  override onShow(): void {
    this.addClick(this.clickBox, () => {
      this.setShow = false;
    });
  }

  set setShow(isShown: boolean) {
    this.visible = isShown;
  }
}
