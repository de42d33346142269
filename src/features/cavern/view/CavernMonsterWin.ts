import { SpineBattleRoleAnimation } from '#battle/view/figure/SpineBattleRoleAnimation';
import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { rewardRow } from '#model/cell/pieces';
import { RoleSkinConfig } from '#model/player/RoleSkinConfig';
import { CavernMonsterConfigLO } from '#tables/cavern/CavernMonsterConfigLO';
import { CBaseWin } from '#ui/base/CBaseWin';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { backed, box, button, image, label, stack, title } from '#ui/layout/pieces';
import { CavernModule } from '../CavernModule';
import { CavernNetCmd } from '../CavernNetCmd';
import type { Cell } from '../path/Cell';

const CavernMonsterWinH = bind(CBaseWin, {
  nameTF: title(''),
  portraitBox: box(
    { w: 560, h: 336 },
    {
      bgImg: image('cavern_den', { x: 0, y: 0, w: 560, h: 336 }),
      modelBox: box({ x: 0, y: -104, scale: 1.4 }),
      fightBox: backed(
        stack({ x: 0, y: -140, w: 320, h: 40 }, { fightTF: label('', { w: 304, color: Look.gold }) }),
        LookPicture.plate,
      ),
    },
  ),
  captionTF: label('它守着的东西', { color: Look.fadedInk }),
  rewardBox: rewardRow({ w: 544 }),
  attackBtn: button('挑战', { main: true, w: 240 }),
});

/** A monster on the way, and what it guards. */
@component('CavernMonsterWin')
export class CavernMonsterWin extends CavernMonsterWinH {
  private readonly figure = new SpineBattleRoleAnimation();

  override onInit(): void {
    this.figure.setToParent(this.modelBox);
  }

  override onRefresh(cell: Cell): void {
    const content = CavernModule.ins.getEventData(cell)?.content;
    const { name = '', fight = 0, ...look } = content?.fighterMirror?.modelInfo ?? {};
    this.nameTF.text = name;
    this.fightTF.text = `战力:${StringUtil.num2Wan8(fight)}`;
    RoleSkinConfig.showModel(look, this.figure);
    this.rewardBox.array = CavernMonsterConfigLO.get(content?.configId ?? 0)?.rewards?.list;
    this.setTap(() => {
      CavernNetCmd.ins.choice(cell);
      this.closeSelf();
    }, this.attackBtn);
  }
}
