import { MainBossSkillItem } from '#features/martialArts/view/cell/MainBossSkillItem';
import { MartialArtsDeployBaseCell } from '#features/martialArts/view/cell/MartialArtsDeployBaseCell';
import { RankType } from '#features/ranking/RankType';
import { RankListView } from '#features/ranking/view/RankListView';
import { bannerTitle } from '#model/cell/bannerTitle';
import { milestoneBar } from '#model/claim/pieces';
import { ScorePlate } from '#model/claim/ScorePlate';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, LookPicture, TypeSize } from '#ui/layout/look';
import {
  backed,
  box,
  button,
  countdown,
  label,
  medalButton,
  repeat,
  row,
  scroll,
  title,
  view,
} from '#ui/layout/pieces';
import { ON_NIGHT } from '../../../recruit/view/pieces';
import { nightStage } from '../../view/pieces';

const SMALL = { ...ON_NIGHT, size: TypeSize.small };

export const ThemeLotteryTrialViewH = bind(
  CBaseView,
  {
    stageBox: nightStage('trial', {
      modelBox: box({ x: 128, y: -184, scale: 1.8 }),
      titleTF: bannerTitle(),
      timeTF: countdown('剩余时间：$1', { wleft: 36, wtop: 88, w: 320, align: 'left', ...SMALL }),
      rankView: view(() => RankListView, { wleft: 16, wtop: 128, scale: 0.9 }, { rankTypes: [RankType.THEME_TRIAL] }),
      rewardBtn: medalButton('排名奖励', { emblem: 'bronze-cup', wright: 16, wtop: 24 }),
      deployAddBox: backed(
        box(
          { wleft: 16, wtop: 320, w: 200, h: 240 },
          {
            deployTF: title('上阵加成', { x: 0, y: 92, size: TypeSize.large, color: Look.gold }),
            deployCell: view(() => MartialArtsDeployBaseCell, { x: 0, y: 16 }),
            deployAttrTF: label('', { x: 0, y: -72, w: 176, wrap: true, ...SMALL }),
          },
        ),
        LookPicture.tips,
      ),
      topHitTF: label('', { wcenterX: 128, wbottom: 128, w: 360, ...ON_NIGHT }),
      skillBox: row(
        { wcenterX: 0, wbottom: 16, w: 608, h: 104, gap: 16, live: true },
        {
          skillGrandBox: repeat(() => MainBossSkillItem, { flow: 'row', gap: 8 }),
          skillContentBox: repeat(() => MainBossSkillItem, { flow: 'row', gap: 8, scale: 0.8 }),
        },
      ),
    }),
    rewardBox: row(
      { w: 640, h: 160, gap: 8 },
      {
        fightPlate: view(() => ScorePlate),
        panel: scroll(
          { horizontal: true, w: 512, h: 160 },
          { proBar: milestoneBar({ w: 512, pitch: 112, fill: false }) },
        ),
      },
    ),
    challengeBtn: button('挑战', { main: true, w: 280, h: 96, size: TypeSize.title }),
  },
  { w: 640, h: 1000, gap: 8 },
);
