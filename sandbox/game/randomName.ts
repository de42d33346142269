const FAMILY = [
  '慕容',
  '独孤',
  '上官',
  '端木',
  '欧阳',
  '司徒',
  '南宫',
  '东方',
  '叶',
  '沈',
  '楚',
  '萧',
  '陆',
  '白',
  '苏',
  '顾',
];
/** Given names that suit men and women: a player who asks for a name may still choose another figure. */
const GIVEN = [
  '惊鸿',
  '听雨',
  '逐月',
  '扶风',
  '寒舟',
  '听雪',
  '清歌',
  '青锋',
  '灵犀',
  '望川',
  '栖云',
  '照影',
  '秋岚',
  '归鹤',
  '望舒',
  '临渊',
];

/** A free name for a new role: family name and given name, with a number once they run out. */
export function randomName(isTaken: (name: string) => boolean): string {
  for (let tries = 0; tries < 50; tries++) {
    const name = pick(FAMILY) + pick(GIVEN);
    if (!isTaken(name)) return name;
  }
  return `${pick(FAMILY)}${pick(GIVEN)}${Date.now() % 1000}`;
}

function pick(list: readonly string[]): string {
  return list[Math.floor(Math.random() * list.length)];
}
