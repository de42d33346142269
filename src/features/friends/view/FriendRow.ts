import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { age, label } from '#ui/layout/pieces';
import type { FriendVo } from '../FriendVo';

const SMALL = { size: TypeSize.small, color: Look.fadedInk, align: 'left' } as const;

const FriendRowH = bind(PlayerRow, {
  stateTF: age({ ...SMALL, x: -144, y: -36, w: 88 }),
  serverTF: label('', { ...SMALL, x: -56, y: -36, w: 136 }),
});

/** A player in any of the friends' lists; each list adds its buttons on the right. */
export class FriendRow extends FriendRowH {
  declare dataSource: FriendVo;

  setData({ id, name, fight, online, logoutTime, data }: FriendVo): void {
    this.showPlayer({ id, name, level: data.level, icon: data.icon, iconOutLine: data.frameId, score: fight });
    this.stateTF.set(online ? undefined : logoutTime || undefined, online ? '在线' : '离线');
    this.serverTF.text = PlayerModule.ins.serverName(id);
  }
}
