/** By subject: the question, then the right answer, then three wrong ones. */
const LINES = {
  ANSWERING_LITERARY: `
    “十步杀一人，千里不留行”出自哪位诗人之手？ 李白 杜甫 王维 岑参
    “十年磨一剑”的下一句是？ 霜刃未曾试 今日把示君 谁有不平事 千里不留行
    “醉里挑灯看剑”是谁的词句？ 辛弃疾 陆游 苏轼 岳飞
    “风萧萧兮易水寒”送别的是哪位壮士？ 荆轲 专诸 聂政 豫让
    “大漠孤烟直”的下一句是？ 长河落日圆 归雁入胡天 都护在燕然 明月松间照
    《游侠列传》收在哪一部史书中？ 史记 左传 战国策 三国志
    “桃李春风一杯酒”的下一句是？ 江湖夜雨十年灯 一片冰心在玉壶 西出阳关无故人 落花时节又逢君
    “昔有佳人公孙氏”，她以什么技艺名动四方？ 剑器舞 琵琶 书法 围棋
    “一蓑烟雨任平生”出自哪个词牌？ 定风波 念奴娇 水调歌头 江城子
    “男儿何不带吴钩”中的吴钩是什么？ 弯刀 鱼钩 腰带 马具`,
  ANSWERING_COMMON: `
    五岳之中，以险著称的西岳是哪一座？ 华山 泰山 衡山 恒山
    一个时辰相当于今天的多久？ 两小时 一小时 半小时 三小时
    二十四节气中排在最前的是？ 立春 雨水 惊蛰 春分
    “文房四宝”不包括哪一样？ 镇纸 毛笔 墨 砚
    祖冲之所算的圆周率，取两位小数是多少？ 3.14 3.41 3.12 3.16
    男子“弱冠”是多少岁？ 二十岁 十五岁 十八岁 三十岁
    《本草纲目》的作者是谁？ 李时珍 华佗 孙思邈 张仲景
    被尊为“茶圣”的是哪一位？ 陆羽 杜康 张旭 吴道子
    围棋棋盘纵横各有多少道？ 十九 十七 十八 二十一
    五行之中，克火的是哪一行？ 水 金 木 土`,
  ANSWERING_MARTIAL_ARTS: `
    少林寺坐落在哪一座山中？ 嵩山 峨眉山 终南山 武当山
    哪种兵器被称为“百兵之君”？ 剑 刀 枪 棍
    相传开创武当一派的是谁？ 张三丰 王重阳 丘处机 吕洞宾
    “奇经八脉”中，行于背部正中的是？ 督脉 任脉 冲脉 带脉
    “四两拨千斤”是哪种拳法的要诀？ 太极拳 八极拳 通背拳 螳螂拳
    华佗所创的五禽戏不包括哪种动物？ 蛇 虎 鹿 熊
    百会穴在人体的什么部位？ 头顶 足心 掌心 胸口
    专诸刺王僚，用的是哪一把名剑？ 鱼肠 湛卢 巨阙 龙渊
    拳谚说“枪扎一条线”，棍又如何？ 棍扫一大片 棍打一个点 棍走一道弧 棍守一扇门
    “外练筋骨皮”，内练的是什么？ 一口气 一身胆 一双眼 一颗心`,
};

const LETTERS = ['A', 'B', 'C', 'D'];

export const QUESTIONS = Object.entries(LINES).flatMap(([subject, lines], group) =>
  lines
    .trim()
    .split('\n')
    .map((line, index) => {
      const [question = '', right = '', ...options] = line.trim().split(' ');
      const place = question.length % LETTERS.length;
      options.splice(place, 0, right);
      return {
        subject,
        id: 100 * (group + 1) + index + 1,
        question,
        options: options.map((text, at) => `${LETTERS[at]}.${text}`),
        answer: LETTERS[place] ?? '',
      };
    }),
);
