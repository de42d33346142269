import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { image, view } from '#ui/layout/pieces';
import type { Invitee } from '../records';
import { AppletInviteFirstItem } from './AppletInviteFirstItem';

const AppletInviteOtherItemH = bind(
  CBaseView,
  {
    headSlot: view(() => AppletInviteFirstItem, { wleft: 0, wtop: 0 }),
    next: image('arrow_right', { wright: 0, wtop: 44, w: 28, h: 28 }),
  },
  { w: 156, h: 152 },
);

/** A link in the chain of invited players, with an arrow to the next. */
@component('AppletInviteOtherItem')
export class AppletInviteOtherItem extends AppletInviteOtherItemH {
  setData({ invitee, isLastItem }: { invitee: Invitee | undefined; isLastItem: boolean }): void {
    this.headSlot.setData(invitee);
    this.next.visible = !isLastItem;
  }
}
