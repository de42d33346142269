import { component } from '#engine/scene/ClassRegistry';
import { clamp } from '#framework/core/numbers';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture, ON_PICTURE, TypeSize } from '#ui/layout/look';
import { image, label, spine } from '#ui/layout/pieces';
import { playOnce } from '#ui/spine/playOnce';
import type { TierRow } from '../cultivationLines';

const ORB = { x: 0, y: 0, w: 88, h: 88 };

const MartialArtsCultivateTierItemH = bind(
  CBaseView,
  {
    lineImg: image(LookPicture.barFill, { x: 0, y: 0, w: 8, h: 12, stretch: true }),
    orbImg: image('', ORB),
    selectImg: image('', { ...ORB, w: 108, h: 108 }),
    proTF: label('', { x: 0, y: 0, ...ON_PICTURE }),
    levelTF: label('', { x: 0, y: -60, size: TypeSize.small, ...ON_PICTURE }),
    activeSpine: spine('', { x: 0, y: 0, scale: 0.7, visible: false }),
  },
  { w: ORB.w, h: ORB.h },
);

const FEATURE_LOOK = { on: 'img_jx_qxyl_qiu04', off: 'img_jx_qxyl_qiu03', ring: 'img_jx_qxyl_qiuxz02' };
const PLAIN_LOOK = { on: 'img_jx_qxyl_qiu02', off: 'img_jx_qxyl_qiu01', ring: 'img_jx_qxyl_qiuxz01' };

interface MilestoneState {
  selected: TierRow | undefined;
  /** The level of the milestone before. */
  fromLv: number;
  /** The card's tier. */
  tierLv: number;
  onTap(): void;
}

/** A milestone of a line: a feature, or how many of the tiers since the last one the card has. */
@component('MartialArtsCultivateTierItem')
export class MartialArtsCultivateTierItem extends MartialArtsCultivateTierItemH {
  declare dataSource: TierRow;

  setData({ selected, fromLv, tierLv, onTap }: MilestoneState): void {
    const { id, level, skillTag2Lv } = this.dataSource;
    const look = skillTag2Lv ? FEATURE_LOOK : PLAIN_LOOK;
    const span = level - fromLv;
    this.setTap(onTap);
    this.orbImg.skin = level <= tierLv ? look.on : look.off;
    this.lineImg.gray = level > tierLv;
    this.selectImg.skin = id === selected?.id ? look.ring : '';
    this.levelTF.text = `${level}重`;
    this.proTF.text = skillTag2Lv ? '' : `${clamp(tierLv - fromLv, 0, span)}/${span}`;
  }

  /** Draws the line from the rim of this orb to that of the one before. */
  linkTo(before: MartialArtsCultivateTierItem | undefined): void {
    this.lineImg.visible = !!before;
    if (!before) return;
    const [dx, dy] = [before.x - this.x, before.y - this.y];
    this.lineImg.pos(dx / 2, dy / 2).w = Math.hypot(dx, dy) - ORB.w;
    this.lineImg.node.angle = (Math.atan2(dy, dx) * 180) / Math.PI;
  }

  playUpgradAni(): void {
    void playOnce(this.activeSpine, 'gongfajuexing_qianxiu_jihuo', 'enter');
  }
}
