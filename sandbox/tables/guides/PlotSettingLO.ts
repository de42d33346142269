import { rows } from '#tables/core/TableWriter';
import { PlotSettingLO } from '#tables/guides/PlotSettingLO';
import { Plot } from './plots';

const left = (name: string, roleImg: string) => (content: string) => ({
  name,
  roleImg,
  content,
  dir: 'left',
  roleOffsetX: 50,
});
const brother = left('沈青衣', 'hero_talk_xiake_jian_nan');
const elder = left('秦长老', 'hero_talk_zhanglao_nan');
const me = (content: string) => ({ name: '我', roleImg: 'PLAYER', content, dir: 'right', roleOffsetX: -25 });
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
  ...plot(Plot.FAREWELL, 'backdrop_DJ_1', [
    brother('此去山高路远。竹林里常有山贼野兽拦路，正好拿来试剑。'),
    me('师兄放心。待我闯出名堂，再回山门复命！'),
  ]),
  ...plot(Plot.FIRST_BOSS, '', [brother('每一关都有首领把守。击退几波喽啰，它便会现身，打败它才能继续前行。')]),
  ...plot(Plot.FIRST_DRAW, '', [elder('只凭一路剑法，走不远的。持这张求学帖，去藏经阁碰碰机缘吧。')]),
  ...plot(Plot.RAISING, '', [elder('功法贵精不贵多。有了武学心得，便该勤加修习。')]),
  ...plot(Plot.ANGER, '', [brother('与首领交手时怒气渐长。怒气一满，便可使出绝技！')]),
  ...plot(Plot.SPEED, '', [brother('嫌打得慢？挑战首领时，点一下倍速便是。')]),
  ...plot(Plot.FIRST_DEFEAT, '', [
    me('好硬的点子……'),
    elder('胜败乃兵家常事。再去藏经阁多学几门功法，练熟了再战不迟。'),
  ]),
  ...plot(Plot.SWEEP, '', [elder('挑战首领之前，不妨先用一次挂机加速，片刻抵得一个时辰苦修。')]),
  ...plot(Plot.COMPANION, 'backdrop_jiangnan_1', [
    brother('一个人硬闯，也不怕师父担心。往后的路，我陪你走。'),
    me('有师兄相助，何愁强敌不破！'),
  ]),
  ...plot(Plot.REALM, '', [elder('内息渐盈，是时候冲关了。领了境界中三件事的奖励，便可更上一层。')]),
  ...plot(Plot.END_OF_ROAD, 'backdrop_DJ_1', [
    elder('老夫能教的，都已教给你了。江湖之大，往后便由你自己去闯。'),
    me('弟子谨记。山高水长，后会有期！'),
  ]),
  // Missions: their start, their repetition, their failure, and what is said between two tasks.
  ...plot(11, 'backdrop_jiangnan_1', [
    voice('救命啊！黑风寨下山了！'),
    elder('黑风寨盘踞青石镇多年。少侠若肯出手，须先做足准备。'),
    me('路见不平，岂有袖手之理。'),
  ]),
  ...plot(12, '', [elder('江湖事未了，少侠可愿再走一遭？')]),
  ...plot(13, '', [elder('来迟一步，贼人已经远遁。且养精蓄锐，再作打算。')]),
  ...plot(14, '', [brother('做得好！离事成又近了一步。')]),
  ...plot(15, '', [brother('还有事情没办完，莫要误了时辰。')]),
]);
