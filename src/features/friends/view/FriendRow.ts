import { DateUtil } from '#framework/DateUtil';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, view } from '#ui/layout/pieces';
import type { FriendVo } from '../FriendVo';

const SMALL = { size: TypeSize.small, color: Look.fadedInk, align: 'left' } as const;

const FriendRowH = bind(
  CBaseView,
  {
    avatar: view(() => PlayerHead, { x: -212, y: 0 }),
    levelImg: image('main_tablet', { x: -212, y: -44, w: 104, h: 44, scale: 0.7, stretch: true }),
    levelTF: label('', { x: -212, y: -44, w: 60, size: TypeSize.small, color: Look.paper }),
    nameTF: label('', { x: -144, y: 36, w: 216, size: TypeSize.large, align: 'left' }),
    fightTF: label('', { x: -144, y: 0, w: 216, color: Look.cinnabar, align: 'left' }),
    stateTF: label('', { ...SMALL, x: -144, y: -36, w: 88 }),
    serverTF: label('', { ...SMALL, x: -56, y: -36, w: 136 }),
  },
  { frame: 'card', w: 560, h: 144 },
);

/** A player in any of the friends' lists; each list adds its buttons on the right. */
export class FriendRow extends FriendRowH {
  declare dataSource: FriendVo;

  setData({ id, name, fight, online, logoutTime, data }: FriendVo): void {
    this.avatar.setData(id, data.icon, data.frameId);
    this.levelTF.text = `${data.level}`;
    this.nameTF.text = name;
    this.fightTF.text = `战力 ${StringUtil.num2Wan(fight)}`;
    this.stateTF.text = online ? '在线' : DateUtil.timestamp2Chinese2(logoutTime);
    this.serverTF.text = PlayerModule.ins.serverName(id);
  }
}
