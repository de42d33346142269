import { component } from '#engine/scene/ClassRegistry';
import { ClientChannelType } from '#features/chat/ClientChannelType';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { view } from '#ui/layout/pieces';
import { tipsLabel } from '#ui/tips/pieces';
import type { CutAKnifeParser } from '../CutAKnifeParser';
import { CutAKnifeShareBtnViewItem } from './CutAKnifeShareBtnViewItem';

const channel = (channelId: number) => view(() => CutAKnifeShareBtnViewItem, {}, { channelId });

const CutAKnifeSendTipsH = bind(
  CBaseView,
  {
    hintTF: tipsLabel('邀好友砍价'),
    worldBtn: channel(ClientChannelType.WORLD),
    corpsBtn: channel(ClientChannelType.CORPS),
  },
  { frame: 'tips', w: 304 },
);

/** Where a bargain can be shared. */
@component('CutAKnifeSendTips')
export class CutAKnifeSendTips extends CutAKnifeSendTipsH {
  override autodestroy = false;

  setData(parser: CutAKnifeParser): void {
    this.worldBtn.setData(parser);
    this.corpsBtn.setData(parser);
  }
}
