import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { CostItemComp } from '#model/cell/CostItemComp';
import type { CostSO } from '#model/reward/CostSO';
import type { CostSOs } from '#model/reward/CostSOs';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { button, image, redDot, title, view } from '#ui/layout/pieces';

/** A free draw has no costs. */
export interface DrawPrice {
  costs?: CostSO | CostSOs | undefined;
  actions: number;
}

const DrawButtonH = bind(
  CBaseView,
  {
    drawBtn: button(
      '',
      { x: 0, y: 0, w: 272, h: 120, skin: '' },
      {
        groundImg: image(LookPicture.mainButton, { x: 0, y: 0, w: 272, h: 120, stretch: true }),
        captionTF: title('', { x: 0, y: 0, w: 224, size: 32, stroke: Look.ink }),
        costPlateImg: image(LookPicture.plate, { x: 0, y: -22, w: 176, h: 40, stretch: true }),
        costBox: view(() => CostItemComp, { x: 0, y: -22 }, { colors: ['#fff', '#FF5A48'] }),
        redPointImg: redDot({ x: 124, y: 48 }),
      },
    ),
  },
  { w: 272, h: 120 },
);

/** The button of a draw, with its price: what the player owns, and what is asked. */
@component('DrawButton')
export class DrawButton extends DrawButtonH {
  set isMain(isMain: boolean) {
    this.groundImg.skin = isMain ? LookPicture.mainButton : 'btn_yellow';
  }

  /** It reads "研读十次" for the verb "研读". With `invites` it has a red point while it can be paid; a free draw always has. */
  show(row: DrawPrice | undefined, verb: string, invites = false): void {
    const costs = row?.costs;
    this.visible = !!row;
    this.captionTF.text = costs ? `${verb}${StringUtil.getChineseNum(row.actions)}次` : '免费';
    this.captionTF.y = costs ? 22 : 0;
    this.costBox.visible = this.costPlateImg.visible = !!costs;
    this.costBox.totalLabel.fontColor = Look.paper;
    if (costs) this.costBox.setCost(costs);
    this.redPointImg.visible = !costs || (invites && costs.isEnough());
  }
}
