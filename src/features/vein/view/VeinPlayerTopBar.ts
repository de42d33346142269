import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { PlayerModule } from '#model/player/PlayerModule';
import { PlayerMsg } from '#model/player/PlayerMsg';
import { PlayerHead } from '#model/player/view/PlayerHead';
import { CBaseScene } from '#ui/base/CBaseScene';
import { lacquerAbove } from '#ui/frames/CommonFullTitle.h';
import { currencyPanel } from '#ui/frames/pieces';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture } from '#ui/layout/look';
import { box, image, label, title, view } from '#ui/layout/pieces';

const VeinPlayerTopBarH = bind(CBaseScene, {
  barBox: box(
    { w: 720, h: 120 },
    {
      lacquerImg: lacquerAbove(),
      barImg: image(LookPicture.ribbon, { x: 0, y: 0, w: 880, h: 120, stretch: true }),
      avatar: view(() => PlayerHead, { x: -296, y: 0, scale: 0.85 }, { useClick: false }),
      playerNameTF: label('', { x: -236, y: 18, w: 176, align: 'left', color: Look.paper }),
      fightNameTF: title('战力', { x: -212, y: -18, size: 24, color: Look.gold }),
      fightTF: label('', { x: -180, y: -18, align: 'left', color: Look.gold }),
      currencypanel: currencyPanel({ x: 140, y: 0, w: 400, justify: 'end' }),
    },
  ),
});

/** The player and their wallet, over the meridians' scene. */
@component('VeinPlayerTopBar')
export class VeinPlayerTopBar extends VeinPlayerTopBarH {
  override useSceneStack = false;
  override stopPropagation = false;
  override ignoreClose = true;

  override regView(): void {
    this.regViewFun(
      PlayerModule.ins,
      [PlayerMsg.PLAYER_LEVEL_CHANGE, PlayerMsg.PLAYER_NAME_CHANGE, PlayerMsg.PLAYER_FIGHT_CHANGE],
      this.showPlayer,
    );
  }

  override onRefresh(currencyTypes?: readonly string[]): void {
    void this.currencypanel.Show(currencyTypes);
    this.showPlayer();
  }

  private showPlayer(): void {
    this.playerNameTF.text = PlayerModule.ins.vo.name;
    this.fightTF.text = StringUtil.num2Wan(PlayerModule.ins.fight);
    this.avatar.setMy();
  }
}
