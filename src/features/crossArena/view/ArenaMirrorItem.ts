import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { PlayerRow } from '#model/player/view/PlayerRow';
import { CrossArenaGlobalSettingLO } from '#tables/arena/CrossArenaGlobalSettingLO';
import { bind } from '#ui/layout/bind';
import { button, image, label } from '#ui/layout/pieces';
import { ArenaNetCmd } from '../ArenaNetCmd';
import type { ArenaMirror } from '../records';

/** Precise enough to tell opponents of much the same power apart. */
export const exactFight = (fight: number) => StringUtil.num2Wan2(fight, false, 7);

const ArenaMirrorItemH = bind(PlayerRow, {
  integralImg: image('', { x: -128, y: -36, w: 32, h: 32 }),
  integralTF: label('', { x: -104, y: -36, w: 160, align: 'left' }),
  attackBtn: button('挑战', { x: 184, y: 0, w: 144 }),
});

/** An opponent on offer. */
@component('ArenaMirrorItem')
export class ArenaMirrorItem extends ArenaMirrorItemH {
  declare dataSource: ArenaMirror;

  override onShow(): void {
    this.addClick(this.attackBtn, () => ArenaNetCmd.ins.challenge(this.dataSource.id));
  }

  setData({ id, name, score = 0, fight, photoId, photoFrameId }: ArenaMirror): void {
    this.showPlayer({ id, name, icon: photoId, iconOutLine: photoFrameId });
    this.fightTF.text = `战力 ${exactFight(fight)}`;
    this.integralImg.skin = CrossArenaGlobalSettingLO.INTEGRAL_ICON;
    this.integralTF.text = `${score}`;
  }
}
