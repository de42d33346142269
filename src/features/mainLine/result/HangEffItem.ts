import type { HangBlock } from '#battle/modes/hang/HangModule';
import { component } from '#engine/scene/ClassRegistry';
import { HangConfigValueLO } from '#tables/hang/HangConfigValueLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, label } from '#ui/layout/pieces';

const ICON_SIZE = 35;
const NONE = '无';

const HangEffItemH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { x: 0, y: 0, w: 480, h: 48, stretch: true }),
    iconImg: image('', { x: -196, y: 0, w: ICON_SIZE, h: ICON_SIZE }),
    normalBox: box(
      { x: 0, y: 0 },
      {
        beforeTF: label('', { x: -88, y: 0, w: 152, color: Look.deepPaper }),
        toTF: label('→', { x: 12, y: 0, color: Look.gold }),
      },
    ),
    afterTF: label('', { x: 112, y: 0, w: 152, size: TypeSize.large, color: '#9fe0b4' }),
    upImg: label('▲', { x: 208, y: 0, size: TypeSize.small, color: '#9fe0b4' }),
  },
  { w: 480, h: 48 },
);

/** What the idle battle yields of one thing in a minute, before and after a victory. */
@component('HangEffItem')
export class HangEffItem extends HangEffItemH {
  /** Before the first block there is nothing to compare with. */
  setData(current: HangBlock | undefined, next: HangBlock, index: number): void {
    const before = current?.idleEnemyReward?.getItem(index);
    const after = next.idleEnemyReward?.getItem(index);
    const isKnown = !!after && (!current || !!before);
    this.normalBox.visible = !!current;
    this.iconImg.skin = (before ?? after)?.parser?.getShowImg(ICON_SIZE, ICON_SIZE) ?? '';
    this.beforeTF.text = isKnown && before ? perMinute(before.amount) : NONE;
    this.afterTF.text = isKnown ? perMinute(after.amount) : NONE;
    this.afterTF.x = current ? 112 : 0;
    this.upImg.visible = !!before && !!after && after.amount > before.amount;
  }
}

function perMinute(amount: number): string {
  return `${amount * Math.floor(60 / HangConfigValueLO.IDLE_SETTLE_TIME)}/分`;
}
