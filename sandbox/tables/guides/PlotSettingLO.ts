import { rows } from '#tables/core/TableWriter';
import { PlotSettingLO } from '#tables/guides/PlotSettingLO';

const left = (name: string, roleImg: string) => (content: string) => ({
  name,
  roleImg,
  content,
  dir: 'left',
  roleOffsetX: 40,
});
const sister = left('沈青衣', 'hero_card_xiake_nv_jian');
const elder = left('风长老', 'hero_card_zhanglao_nan');
const me = (content: string) => ({ name: '我', roleImg: 'PLAYER', content, dir: 'right', roleOffsetX: -16 });
const voice = (content: string) => ({ type: 'BUBBLE', content, dialogOffset: [0, 160] });

const plot = (plotId: number, background: string, lines: readonly object[]) =>
  lines.map((line, index) => ({
    id: plotId * 100 + index,
    plotId,
    background,
    type: 'NORMAL',
    closeTime: 200,
    ...line,
  }));

export default rows(PlotSettingLO, [
  ...plot(1, 'bg_plot_gate', [
    sister('此去山高路远，师父托我捎来一只锦囊，已放进你的行囊。'),
    me('多谢师姐。待我闯出名堂，再回山门复命！'),
  ]),
  ...plot(2, '', [elder('内息渐盈，是时候冲关了。做完境界中的三件事，便可更上一层。')]),
  // Missions: their start, their repetition, their failure, and what is said between two tasks.
  ...plot(11, 'bg_plot_town', [
    voice('救命啊！黑风寨下山了！'),
    elder('黑风寨盘踞青石镇多年。少侠若肯出手，须先做足准备。'),
    me('路见不平，岂有袖手之理。'),
  ]),
  ...plot(12, '', [elder('江湖事未了，少侠可愿再走一遭？')]),
  ...plot(13, '', [elder('来迟一步，贼人已经远遁。且养精蓄锐，再作打算。')]),
  ...plot(14, '', [sister('做得好！离事成又近了一步。')]),
  ...plot(15, '', [sister('还有事情没办完，莫要误了时辰。')]),
]);
