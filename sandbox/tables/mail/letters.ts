import type { Letter } from '../../features/mail';

/** The letter that waits for every new role. */
export const FIRST_LETTER: Letter = {
  system: true,
  template: 1,
  sender: '青崖老人',
  rewards: '0_0_5000,0_1_100,2_1001_5',
};

/** A veteran's letters: enough for the list to scroll, read and unread, with and without an attachment. */
export const OLD_LETTERS: Letter[] = [
  {
    system: true,
    title: '英雄帖',
    sender: '武林盟',
    hoursAgo: 3,
    content: '中秋月圆，洞庭湖上，广邀天下豪杰较艺。久闻少侠大名，务请赏光。',
  },
  {
    system: true,
    title: '驿道修缮补偿',
    sender: '驿丞',
    hoursAgo: 9,
    content: '昨夜驿道修缮，误了少侠行程。薄礼一份，聊表歉意。',
    rewards: '0_1_300,0_0_20000,2_1002_5,2_1003_1,2_1201_10',
  },
  { system: true, template: 4, sender: '驿丞', hoursAgo: 30, rewards: '2_1105_2,2_1402_1', readed: true },
  {
    system: true,
    title: '故人来信',
    hoursAgo: 80,
    content: '一别三年，洛阳的牡丹又开了。那坛女儿红还埋在老地方，等你来取。',
    readed: true,
  },
  { template: 2, content: '{"number":12}', sender: '英雄擂', hoursAgo: 7, rewards: '0_1_120,0_0_8000' },
  { template: 3, sender: '帮派账房', hoursAgo: 26, rewards: '0_0_30000,2_1001_10' },
];
