import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look } from '#ui/layout/look';
import { label } from '#ui/layout/pieces';
import type { Difficulty } from '../bountyRules';

const STEP = 88;
const SCALE = 0.75;

const caption = (text: string, place: number) => label(text, { x: -232, y: STEP * place, w: 88, color: Look.fadedInk });
const cells = (place: number) => rewardRow({ justify: 'start', x: 48, y: STEP * place, w: 560, scale: SCALE });

const JiangHuOrderRewardViewH = bind(
  CBaseView,
  {
    dropTF: caption('缉拿', 1),
    dropContentBox: cells(1),
    extraTF: caption('额外', 0),
    extraContentBox: cells(0),
    assistTF: caption('协助', -1),
    assistContentBox: cells(-1),
  },
  { w: 560, h: 3 * STEP },
);

/** What a difficulty brings: to the hunters, to the best roll, and to those who only help. */
@component('JiangHuOrderRewardView')
export class JiangHuOrderRewardView extends JiangHuOrderRewardViewH {
  show(difficulty: Difficulty | undefined): void {
    this.dropContentBox.array = difficulty?.rewards?.list;
    this.extraContentBox.array = difficulty?.extraReward?.list;
    this.assistContentBox.array = difficulty?.helpRewards?.list;
  }
}
