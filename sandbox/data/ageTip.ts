import type { DataFile } from '../content/dataFiles';

const TEXT = `本游戏适合十二岁以上的玩家。

游戏讲述武林中的恩怨与成长，有刀剑打斗的画面，没有血腥的描写。请合理安排时间，每玩一小时，起来走一走。`;

export default { extension: 'txt', content: () => TEXT } satisfies DataFile;
