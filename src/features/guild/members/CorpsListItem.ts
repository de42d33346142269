import { component } from '#engine/scene/ClassRegistry';
import { App } from '#framework/App';
import { bind } from '#ui/layout/bind';
import { TypeSize } from '#ui/layout/look';
import { button } from '#ui/layout/pieces';
import { CorpsNetCmd } from '../CorpsNetCmd';
import type { CorpsSummary } from '../records';
import { CorpsRow } from './CorpsRow';
import { hasRoom, isLevelMet, isPending, reasonNotToApply } from './joinRules';

const CorpsListItemH = bind(CorpsRow, {
  joinBtn: button('申请加入', { x: 184, y: 0, w: 152, h: 72, size: TypeSize.normal }),
});

/** A guild that the player may join. */
@component('CorpsListItem')
export class CorpsListItem extends CorpsListItemH {
  override onShow(): void {
    super.onShow();
    this.addClick(this.joinBtn, this.join);
  }

  override setData(corps: CorpsSummary): void {
    super.setData(corps);
    this.joinBtn.text = captionOf(corps);
    this.joinBtn.gray = !isLevelMet(corps) || isPending(corps) || !hasRoom(corps);
  }

  private join(): void {
    const reason = reasonNotToApply(this.dataSource);
    if (reason) App.tips.toast(reason);
    else CorpsNetCmd.ins.createApply(this.dataSource.id);
  }
}

function captionOf(corps: CorpsSummary): string {
  if (!isLevelMet(corps)) return '条件不足';
  if (isPending(corps)) return '已经申请';
  return corps.autoApprove ? '加入' : '申请加入';
}
