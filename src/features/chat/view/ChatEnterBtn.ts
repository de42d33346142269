import { component } from '#engine/scene/ClassRegistry';
import { NodeEvent } from '#engine/scene/NodeEvent';
import { MainUIMgr } from '#framework/MainUIMgr';
import { ModuleMgr } from '#framework/modules/ModuleMgr';
import { UiId } from '#framework/UiId';
import { followLevel } from '#model/followLevel';
import { CBaseView } from '#ui/base/CBaseView';
import { WindowMgr } from '#ui/layers/WindowMgr';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, redDot, stack } from '#ui/layout/pieces';
import { LongPressBtn } from '#ui/widgets/LongPressBtn';
import { BarrageMgr } from '../barrage/BarrageMgr';
import { ChatModule } from '../ChatModule';
import { ChatMsg } from '../ChatMsg';
import { ChatWin } from './ChatWin';

declare module '#model/openView' {
  interface Views {
    ChatEnterBtn: typeof ChatEnterBtn;
  }
}

const ChatEnterBtnH = bind(
  CBaseView,
  {
    iconImg: image('menu_chat-bubble', { w: 80, h: 80 }),
    redBox: stack(
      { x: 28, y: 28 },
      { redImg: redDot({ w: 44, h: 44 }), readNumTF: label('', { w: 28, size: TypeSize.small, color: Look.paper }) },
    ),
  },
  { w: 80, h: 80 },
);

/** Opens the chat and counts what is unread. While it is held, no bullet is seen. */
@component('ChatEnterBtn')
export class ChatEnterBtn extends ChatEnterBtnH {
  override onInit(): void {
    const press = this.addComponent(LongPressBtn);
    press.onClick = () => ChatWin.openUI(undefined, WindowMgr.frontLayer);
    press.onLongPressDown = () => BarrageMgr.ins.hideBarrage();
    for (const end of [NodeEvent.TOUCH_END, NodeEvent.TOUCH_CANCEL]) {
      this.addListener(this, end, () => BarrageMgr.ins.showBarrage());
    }
  }

  /** During the duel of the story there is no player yet, and the button stays hidden. */
  override onShow(): void {
    this.visible = false;
    if (!ModuleMgr.ins.isInit) return;
    this.regViewFun(ChatModule.ins, ChatMsg.CHAT_UNREAD_MSG, this.refresh);
    followLevel(this, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { unreadNum } = ChatModule.ins;
    this.visible = MainUIMgr.ins.checkFun(UiId.CHAT, false);
    this.redBox.visible = unreadNum > 0;
    this.readNumTF.text = `${unreadNum}`;
  }
}
