import { component } from '#engine/scene/ClassRegistry';
import { LotteryValueConfigLO } from '#tables/lottery/LotteryValueConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { LookPicture } from '#ui/layout/look';
import { image, label, progress } from '#ui/layout/pieces';
import { HeroPermanentLotteryMgr, type LotteryTypeEntry } from '../pools/HeroPermanentLotteryMgr';
import type { SpecialRewardLog } from '../records';
import { artOf } from '../result/HeroLotteryEffectItem';

const SIZE = { w: 560, h: 128 };

const MartialArtsLotteryRecordItemH = bind(
  CBaseView,
  {
    diImg: image(LookPicture.card, { x: 0, y: 0, ...SIZE, stretch: true }),
    iconImg: image('', { x: -212, y: 0, w: 96, h: 96 }),
    typeImg: image('', { x: -248, y: 36, w: 40, h: 40 }),
    nameTF: label('', { x: -144, y: 22, size: 28, align: 'left' }),
    numTF: label('', { x: 256, y: 22, size: 28, align: 'right' }),
    proBar: progress({ x: 56, y: -24, w: 400 }),
  },
  SIZE,
);

/** One great art and how many draws it took; without a reward, the draws that count towards the next. */
@component('MartialArtsLotteryRecordItem')
export class MartialArtsLotteryRecordItem extends MartialArtsLotteryRecordItemH {
  setData({ times, reward }: SpecialRewardLog, index: number, entry: LotteryTypeEntry): void {
    const kind = reward && artOf(reward)?.baseLo;
    const usualTimes = LotteryValueConfigLO.LOTTERY_SPECIAL_TOTAL_PRO;
    this.diImg.visible = index % 2 === 0;
    this.nameTF.text = kind?.name ?? '随机绝学功法';
    this.iconImg.skin = kind?.squareIcon ?? HeroPermanentLotteryMgr.ins.specialRewardIcon(entry);
    this.typeImg.skin = kind?.typeLo?.minIcon ?? 'img_wx_sxicon_xiao07';
    this.numTF.text = reward ? `${times}抽` : `已垫${times}抽`;
    this.numTF.fontColor = times < usualTimes ? '#156D03' : '#D45151';
    this.proBar.progress = times / usualTimes;
  }
}
