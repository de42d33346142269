import { BattleRoomMgr } from '#battle/view/room/BattleRoomMgr';
import { component } from '#engine/scene/ClassRegistry';
import { CARD_SIZE } from '#features/chat/ChatReg';
import type { ChatRecord } from '#features/chat/records';
import { App } from '#framework/App';
import { isSameId } from '#framework/isSameId';
import { PlayerModule } from '#model/player/PlayerModule';
import { strangersRole } from '#model/player/strangersRole';
import { PlayerRoleConfigLO } from '#tables/player/PlayerRoleConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { ON_PICTURE, TypeSize } from '#ui/layout/look';
import { button, image, label, view } from '#ui/layout/pieces';
import type { SparInvitation } from '../records';
import { SparNetCmd } from '../SparNetCmd';
import { SparSide } from './SparSide';

const SparInviteCardItemH = bind(
  CBaseView,
  {
    bgImg: image('ui_banner_blue', { x: 0, y: 0, ...CARD_SIZE }),
    playerView: view(() => SparSide, { x: -128, y: 0 }),
    wordsTF: label('摆下擂台，诚邀切磋', { x: 72, y: 40, w: 248, size: TypeSize.small, ...ON_PICTURE }),
    attackBtn: button('应战', { x: 72, y: -24, w: 144, h: 64 }),
    notTF: label('', { x: 72, y: -24, w: 200, ...ON_PICTURE }),
  },
  CARD_SIZE,
);

/** An invitation that waits for an opponent. */
@component('SparInviteCardItem')
export class SparInviteCardItem extends SparInviteCardItemH {
  setData({ id, name, params }: ChatRecord): void {
    const spar = params as SparInvitation | null | undefined;
    const { role = 0, maBaseId, fight, finish = false } = spar ?? {};
    const shownRole = PlayerRoleConfigLO.get(role) ? role : strangersRole();
    this.playerView.setData({ id, name, role: shownRole, artId: maBaseId, fight });
    const isOwn = isSameId(id, PlayerModule.ins.vo.id);
    this.attackBtn.visible = !finish && !isOwn;
    this.notTF.node.visible = finish || isOwn;
    this.notTF.text = finish ? '已有人应战' : '静候对手';
    this.setTap(() => {
      if (finish) App.tips.toast('已有人接受切磋邀请');
      else if (isOwn) App.tips.toast('不能挑战自己');
      else if (BattleRoomMgr.ins.getCurrentScene()) App.tips.toast('战斗中无法应战');
      else if (spar) SparNetCmd.ins.spar(spar.id);
    });
  }
}
