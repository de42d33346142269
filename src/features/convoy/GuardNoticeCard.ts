import { component } from '#engine/scene/ClassRegistry';
import { ActivityNoticeCardItem, type GuildCall } from '#features/guild/ActivityNoticeCardItem';
import { MainUIMgr } from '#framework/MainUIMgr';
import { UiId } from '#framework/UiId';
import { GuardModule } from './GuardModule';

/** The guild gathers for a convoy. */
export const GUARD_CALL: GuildCall = {
  // The server writes it into the call. It is our own: a server's may differ.
  flag: '#GUARD_GATHER#',
  emblem: 'ui_emblem_camel',
  textOf: () => '帮派押运：\n速速集合，随我一起护卫',
  isOpen: () => GuardModule.ins.isShow(),
  follow: () => MainUIMgr.ins.openFun(UiId.GUARD),
};

@component('GuardNoticeCard')
export class GuardNoticeCard extends ActivityNoticeCardItem {
  protected static override readonly summons = GUARD_CALL;
}
