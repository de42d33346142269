import { component } from '#engine/scene/ClassRegistry';
import { Look } from '#ui/layout/look';
import type { UpdateNoticeVo } from '../../channel/ServerListContent';
import { UpdateNoticeItemH } from './UpdateNoticeItem.h';

/** The tab of one notice. */
@component('UpdateNoticeItem')
export class UpdateNoticeItem extends UpdateNoticeItemH {
  setData({ title, createTime }: UpdateNoticeVo, onSelect: () => void): void {
    const day = new Date(createTime);
    this.nameTF.text = title ?? `${day.getMonth() + 1}月${day.getDate()}日`;
    this.addClick(this, onSelect);
  }

  setSelected(isSelected: boolean): void {
    this.selectImg.visible = isSelected;
    this.nameTF.fontColor = isSelected ? Look.paper : Look.ink;
  }
}
