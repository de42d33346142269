import { BossPortrait } from '#battle/view/hud/preview/BossPortrait';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { backed, box, image, label, title } from '#ui/layout/pieces';
import type { RuneBoss } from '../RuneBossModule';

const CARD = { w: 304, h: 448 };

const RuneBossSelectItemH = bind(
  CBaseView,
  {
    selectImg: image(LookPicture.selected, { x: 0, y: 0, w: CARD.w + 24, h: CARD.h + 24, stretch: true }),
    kImg: image(LookPicture.tips, { x: 0, y: 0, ...CARD, stretch: true }),
    runeImg: image('rune_circle', { x: 0, y: 16, w: 272, h: 272 }),
    heroBox: box({ x: 0, y: -112, scale: 1.3 }),
    nameTF: title('', { x: 0, y: 184, size: TypeSize.title, ...ON_PICTURE }),
    timeBox: backed(
      box({ x: 0, y: -184, w: 272, h: 48 }, { timeTF: label('', { x: 0, y: 0, color: Look.gold }) }),
      'ui_plate',
    ),
  },
  CARD,
);

/** One rune boss, and on which days it comes. */
@component('RuneBossSelectItem')
export class RuneBossSelectItem extends RuneBossSelectItemH {
  boss: RuneBoss | undefined;
  private portrait: BossPortrait | undefined;

  override onInit(): void {
    this.portrait = new BossPortrait(this.heroBox);
  }

  Show(boss: RuneBoss, isSelected: boolean): void {
    this.boss = boss;
    this.nameTF.text = boss.name;
    this.timeTF.text = boss.openDesc;
    this.selectImg.visible = isSelected;
    void this.portrait?.showMonster(boss.monsterId);
  }
}
