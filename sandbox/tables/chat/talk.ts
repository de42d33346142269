/** A line of the world channel, or a notice about somebody; `by` is a place in the cast. */
export type Talk = { by: number; says: string } | { by: number; postId: number; data: object };

/** What was said before anybody logs in. */
export const EARLIER: Talk[] = [
  { by: 12, postId: 2, data: { number: 38 } },
  { by: 23, says: '各位早。我刚练完一趟拳，别告诉我你们才起。' },
  { by: 44, says: '卡在太湖水寇三天了，求一套能过的功法搭配。' },
  { by: 1, says: '先把身法堆上去，出手重了就好打了。剑法配一门回气的心法，稳得很。' },
  { by: 44, says: '$10' },
  { by: 9, postId: 1, data: { rewards: [{ type: 'ITEM', code: 1401, amount: 10 }] } },
  { by: 4, says: '#B23A2E落霞镖局收人，每日分红，来的都是兄弟！' },
  { by: 58, says: '客官里边请，上好的女儿红刚开坛$12' },
  { by: 0, says: '今日又未逢敌手。' },
];

/** What is said while somebody is there, a line at a time. */
export const LATER: Talk[] = [
  { by: 17, says: '楼上好大的口气，论剑台见。' },
  { by: 34, says: '有没有人一起押镖？路上有个照应。' },
  { by: 15, says: '$11' },
  { by: 30, says: '醉里挑灯看剑，醒来发现论剑帖又满了。' },
  { by: 2, postId: 2, data: { number: 60 } },
  { by: 52, says: '挂机一夜，铜钱又不够花了。' },
  { by: 21, says: '十连出了绝学，今日宜闯关$18' },
  { by: 21, postId: 1, data: { rewards: [{ type: 'ITEM', code: 1402, amount: 1 }] } },
  { by: 46, says: '沾沾喜气。' },
  { by: 59, says: '初来乍到，请各位前辈多多关照。' },
  { by: 3, says: '新人先跟着主线走，境界到了自然就强了。' },
  { by: 36, says: '雪岭剑狂那一剑，我至今没有看清。' },
  { by: 8, says: '$19' },
  { by: 50, says: '一蓑烟雨任平生，诸位江湖再见。' },
];

export const REPLIES = [
  '这话耳熟，上回说这话的人还欠我三坛酒。',
  '久仰久仰，改日切磋一二？',
  '好说好说$10',
  '这位兄台面生得很，哪个门派的？',
];

/** What was said in a guild before the player came. */
export const IN_GUILD = [
  '新来的兄弟先去聚义堂认认门。',
  '聚义堂的瓦又漏了，路过的捐几片。',
  '晚上一起打首领，准时集合$12',
];
