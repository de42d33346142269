import { component } from '#engine/scene/ClassRegistry';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { box, image, label, richText } from '#ui/layout/pieces';
import { showStars, starRow } from '#ui/widgets/star/starRow';
import { type StarLevel, skillNameOf, starLevelOf } from '../starLevels';
import { WingModule } from '../WingModule';

const STAR = 28;
const LEFT = -248;

const WingSkillPreItemH = bind(
  CBaseView,
  {
    titleBgImg: image('', { x: 0, y: 32, w: 536, h: 48, stretch: true }),
    curAttTF: label('当前效果', { x: LEFT, y: 32, color: Look.cinnabar, align: 'left' }),
    nextBox: box(
      { x: 0, y: 32 },
      { starBox: starRow({ x: LEFT, y: 0, anchorX: 0 }), nextAttTF: label('', { x: LEFT, y: 0, align: 'left' }) },
    ),
    skillNameTF: label('', { x: -LEFT, y: 32, align: 'right' }),
    skillDescHtml: richText('', { x: LEFT, y: -24, w: -2 * LEFT, anchorX: 0, align: 'left' }),
  },
  { frame: 'card', w: 560, h: 136 },
);

/** What a skin's skill does at one star level, and whether that has been reached. */
@component('WingSkillPreItem')
export class WingSkillPreItem extends WingSkillPreItemH {
  show(starLevel: StarLevel, index: number): void {
    const { level, wingSkinId, skillDesc } = starLevel;
    const isReached = (WingModule.ins.getCurSkinLevel(wingSkinId) ?? -1) >= level;
    const later = isReached ? '效果' : '后解锁';
    this.curAttTF.visible = false;
    showStars(this.starBox, level, STAR);
    this.nextAttTF.x = LEFT + (level > 0 ? level * STAR + 10 : 0);
    this.nextAttTF.text = index === 0 ? '初始效果' : later;
    this.nextAttTF.fontColor = isReached ? Look.fadedInk : '#4d586a';
    this.titleBgImg.skin = isReached ? 'img_cw_lanbiaotidi' : 'img_cw_anhuibiaotidi';
    this.skillNameTF.text = skillNameOf(starLevel);
    this.skillDescHtml.text = skillDesc;
  }

  showCur(): void {
    const wing = WingModule.ins;
    const current = starLevelOf(wing.skinId, wing.getCurSkinLevel(wing.skinId));
    this.nextBox.visible = false;
    this.titleBgImg.skin = 'img_cw_lanbiaotidi';
    this.skillNameTF.text = current ? skillNameOf(current, 0) : '';
    this.skillDescHtml.text = current?.skillDesc ?? '';
  }
}
