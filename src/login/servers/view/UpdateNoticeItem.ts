import { component } from '#engine/scene/ClassRegistry';
import { TabItem } from '#ui/widgets/tabs/TabItem';
import type { UpdateNoticeVo } from '../../channel/ServerListContent';

/** The tab of one notice. */
@component('UpdateNoticeItem')
export class UpdateNoticeItem extends TabItem {
  setData({ title, createTime }: UpdateNoticeVo, onSelect: () => void): void {
    const day = new Date(createTime);
    this.showTab(title ?? `${day.getMonth() + 1}月${day.getDate()}日`, false);
    this.addClick(this, onSelect);
  }
}
