import { component } from '#engine/scene/ClassRegistry';
import { rewardRow } from '#model/cell/pieces';
import type { RewardSOs } from '#model/reward/RewardSOs';
import { CorpsMatchValueConfigLO as Values } from '#tables/guildWar/CorpsMatchValueConfigLO';
import { BoxRewardConfigLO } from '#tables/item/BoxRewardConfigLO';
import { ItemConfigLO } from '#tables/item/ItemConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { image, label, title, view } from '#ui/layout/pieces';

const CHEST_SIZE = 200;

const hintOf = (side: string) => `挑战赛${side}方可获得，开启后可从以下物品中随机获得一种`;

const CorpsMatchDuelItemH = bind(
  CBaseView,
  {
    sideTF: label('胜利获得', { color: Look.jade }),
    nameTF: title('宝箱', { w: 512, color: Look.cinnabar }),
    boxImg: image('', { w: 112, h: 112 }),
    descTF: label(hintOf('胜利'), { w: 512, wrap: true, size: TypeSize.small, color: Look.fadedInk }),
    list: rewardRow({ w: 512 }),
  },
  { frame: 'card', w: 560, gap: 4 },
);

/** A chest of a round, with what it may hold. */
@component('CorpsMatchDuelItem')
class CorpsMatchDuelItem extends CorpsMatchDuelItemH {
  show(rewards: RewardSOs | undefined, side: '胜利' | '失败'): void {
    const chest = rewards?.item1st?.parser;
    const { useContent = '' } = ItemConfigLO.get(chest?.code ?? 0) ?? {};
    this.nameTF.text = chest?.getName() ?? '';
    this.boxImg.skin = chest?.getShowImg(CHEST_SIZE, CHEST_SIZE) ?? '';
    this.sideTF.text = `${side}获得`;
    this.descTF.text = hintOf(side);
    this.list.array = BoxRewardConfigLO.getMulti(['itemContent'], [useContent])[0]?.rewards?.parserList;
  }
}

const CorpsMatchDuelViewH = bind(
  CBaseView,
  {
    winView: view(() => CorpsMatchDuelItem),
    failView: view(() => CorpsMatchDuelItem),
    descTF: label('每一轮对局结束后所有参与成员均可获得对局奖励', { w: 560, wrap: true, color: Look.jade }),
  },
  { w: 560, h: 850, gap: 16 },
);

/** What a round brings to everybody who has taken part. */
@component('CorpsMatchDuelView')
export class CorpsMatchDuelView extends CorpsMatchDuelViewH {
  onUpdate(): void {
    this.winView.show(Values.WHEEL_WIN_REWARDS, '胜利');
    this.failView.show(Values.WHEEL_FAIL_REWARDS, '失败');
  }
}
