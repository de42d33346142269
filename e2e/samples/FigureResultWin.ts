import { FigureResultConfig, type Figures } from '#battle/view/results/FigureResultConfig';
import { unpackReport } from '#battle/view/room/BattleReport';
import { App } from '#framework/App';
import { TimeWaitFor } from '#framework/core/TimeWaitFor';
import { RewardSOs } from '#model/reward/RewardSOs';
import { duel } from '#test/battle/duel';
import type { Sample } from '../Sample';

/** The results of battles that are fought for a number; a tap on the empty ground leads to the next one. */
const ENDS: [Figures, 'ATTACK' | 'DEFEND'][] = [
  [
    {
      isRecord: true,
      lines: [
        { text: '魔头试炼' },
        { text: '本次伤害 8853.2万', isMain: true },
        { text: '今日最高：8853.2万' },
        { text: '榜首伤害：3.1亿' },
      ],
    },
    'ATTACK',
  ],
  [{ stars: 3, lines: [{ text: '获得战旗' }] }, 'ATTACK'],
  [{ stars: 7, lines: [] }, 'ATTACK'],
  [{ sides: ['积分+20', '积分-8'], lines: [{ text: '连胜三场' }] }, 'ATTACK'],
  [{ sides: ['积分-0', '积分+0'], lines: [] }, 'DEFEND'],
];

export const sample: Sample = async ({ root, login }) => {
  await login();
  const rews = new RewardSOs('0_1_88,0_0_5000,2_1401_1').parserList;
  const show = ([end, ...rest]: typeof ENDS) => {
    if (!end || !root.isValid) return;
    const [figures, battleResult] = end;
    class Config extends FigureResultConfig {
      override figures = () => figures;
    }
    const config = new Config();
    config.init(unpackReport({ battleInitInfo: duel('TOWER'), battleResult }), { rews });
    config.runResult(() => App.timer.once(300, null, show, [rest]), null);
  };
  show(ENDS);
  await TimeWaitFor.WaitForMS(2000);
};
