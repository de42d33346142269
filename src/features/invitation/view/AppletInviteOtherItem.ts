import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import type { Invitee } from '../records';
import { AppletInviteFirstItem } from './AppletInviteFirstItem';

export const FRIEND_WIDTH = 140;

const AppletInviteOtherItemH = bind(
  CBaseView,
  {
    headSlot: view(() => AppletInviteFirstItem, { x: 0, y: 0 }),
    next: image('arrow_right', { x: FRIEND_WIDTH / 2, y: 18, w: 20, h: 24 }),
  },
  { w: FRIEND_WIDTH, h: 152 },
);

/** A link in the chain of invited players, with an arrow to the next. */
@component('AppletInviteOtherItem')
export class AppletInviteOtherItem extends AppletInviteOtherItemH {
  setData({ invitee, isLastItem }: { invitee: Invitee | undefined; isLastItem: boolean }): void {
    this.headSlot.setData(invitee);
    this.next.visible = !isLastItem;
  }
}
