import { component } from '#engine/scene/ClassRegistry';
import type { OtherPlayerInfo } from '#model/player/OtherPlayerInfo';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, TypeSize } from '#ui/layout/look';
import { image, label, stack } from '#ui/layout/pieces';
import { PlayerCultivateHelper, type PlayerCultivateType } from './PlayerCultivateHelper';

const PlayerCultivateItemH = bind(
  CBaseView,
  {
    pictureBox: stack(
      {},
      {
        bgImg: image(LookPicture.card, { w: 104, h: 104, stretch: true }),
        cultivateImg: image('', { w: 84, h: 85 }),
        maskImg: image('ui_mask', { w: 92, h: 92, alpha: 0.7, stretch: true }),
        suoImg: image('lock', { w: 40, h: 40 }),
      },
    ),
    cultivateTF: label('', { w: 104, size: TypeSize.small }),
  },
  { w: 104, h: 136, gap: 0 },
);

/** One system in another player's profile, with the best that they have of it. */
@component('PlayerCultivateItem')
export class PlayerCultivateItem extends PlayerCultivateItemH {
  declare dataSource: PlayerCultivateType;

  setData(info: OtherPlayerInfo): void {
    const type = this.dataSource;
    this.cultivateTF.text = PlayerCultivateHelper.getCultivateName(type);
    this.cultivateImg.skin = PlayerCultivateHelper.getCultiivateImg(type, info);
    this.maskImg.visible = this.suoImg.visible = PlayerCultivateHelper.getCultivateState(type, info);
  }
}
