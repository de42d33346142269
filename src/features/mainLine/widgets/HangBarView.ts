import { HangBattleMgr } from '#battle/modes/hang/HangBattleMgr';
import { HangModule } from '#battle/modes/hang/HangModule';
import { HangMsg } from '#battle/modes/hang/HangMsg';
import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import { box, image, progress, repeat, richText } from '#ui/layout/pieces';
import { chapterName } from '../mainLineRules';
import { toBoss } from './toBoss';

const TRACK_WIDTH = 256;
const POINT = { x: 0, y: 0, w: 32, h: 32 };

/** One wave on the bar. */
@component('HangBarNodeItem')
export class HangBarNodeItem extends bind(CBaseView, {
  emptyImg: image('main_dot_off', POINT),
  fillImg: image('main_dot', POINT),
}) {
  setSelect(isReached: boolean): void {
    this.fillImg.visible = isReached;
  }
}

const HangBarViewH = bind(
  CBaseView,
  {
    plateImg: image(LookPicture.plate, { x: -16, y: 28, w: 208, h: 44, stretch: true }),
    bossHTML: richText('', { x: -16, y: 28, size: TypeSize.large, color: Look.paper }),
    waveBar: progress({ x: -24, y: -16, w: TRACK_WIDTH }),
    barNode: repeat(() => HangBarNodeItem, { flow: 'box', x: -24 - TRACK_WIDTH / 2, y: -16 }),
    bossNode: image('menu_oni', { x: TRACK_WIDTH / 2 - 8, y: -16, w: 64, h: 64 }),
    bossBox: box({ x: TRACK_WIDTH / 2 - 8, y: -16, w: 80, h: 80 }),
  },
  { w: 400, h: 96 },
);

/** Where the player stands, and how many waves lie before the boss. A tap on the boss says so in words. */
@component('HangBarView')
export class HangBarView extends HangBarViewH {
  override onInit(): void {
    this.addClick(this.bossBox, toBoss);
  }

  override regView(): void {
    this.regViewFun(HangModule.ins, HangMsg.ATTACK_END, this.onShow);
    this.regViewFun(HangBattleMgr.ins, HangBattleMgr.KILL_MOSTERS_END, this.onShow);
  }

  override onShow(): void {
    const block = HangModule.ins.showBlockLO();
    const beaten = HangBattleMgr.ins.getIndexMoster();
    const waves = Math.max(0, block.attackNum);
    this.barNode.show(Array.from({ length: waves }), (point, _wave, index) =>
      point.pos((TRACK_WIDTH / waves) * index, 0).setSelect(index <= beaten),
    );
    this.waveBar.progress = waves > 0 ? beaten / waves : 0;
    this.bossNode.gray = !HangBattleMgr.ins.checkAttack();
    this.bossHTML.text = `<outline color=#3e1f12 width=2><color=#fff4bf>${chapterName(block)}</color> ${block.lvName}</outline>`;
  }
}
