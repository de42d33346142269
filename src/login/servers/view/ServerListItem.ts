import { component } from '#engine/scene/ClassRegistry';
import { ChannelFlag } from '#framework/device/ChannelFlag';
import { SdkFacade } from '../../channel/SdkFacade';
import type { ServerVo } from '../../channel/ServerListContent';
import { LoginModel } from '../LoginModel';
import { ServerListItemH } from './ServerListItem.h';
import { ServerTitleConfig } from './ServerTitleConfig';
import { statePicture } from './serverLook';

const PLAIN = { frame: 'img_dl_xflb', serverColor: '#65749B', roleColor: '#475069' };

/** One server with its state, and the player's role on it. */
@component('ServerListItem')
export class ServerListItem extends ServerListItemH {
  setData(server: ServerVo): void {
    const style = ServerTitleConfig.ins.getLo(server.titleStyleId);
    this.chosenImg.visible = server.id === LoginModel.ins.selectServer?.id;
    this.serverNameTF.text = server.name;
    this.serverNameTF.fontColor = style?.serverColor ?? PLAIN.serverColor;
    this.playerNameTF.text = roleText(server.id);
    this.playerNameTF.visible = this.playerNameTF.text !== '';
    this.playerNameTF.fontColor = style?.naemColor ?? PLAIN.roleColor;
    const picture = statePicture(server.states);
    if (picture) this.stateImg.skin = picture;
    this.kImg.skin = style?.listDiIcon ?? PLAIN.frame;
    this.uiSpine.visible = !!style?.listSpine;
    if (!style?.listSpine || style.listSpine === this.uiSpine.spineUrl) return;
    void this.uiSpine.initByUrl(style.listSpine);
    this.uiSpine.playAni('loop', true);
  }
}

function roleText(serverId: number): string {
  const record = LoginModel.ins.getRecordVoById(serverId);
  if (!record) return '';
  return SdkFacade.checkFlag(ChannelFlag.SH_ON) ? record.name : `${record.name}Lv.${record.level}`;
}
