const FAMILY = [
  '慕容',
  '独孤',
  '上官',
  '令狐',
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
const GIVEN = {
  MALE: ['惊鸿', '无忌', '寒舟', '破军', '长风', '逐月', '听雨', '青锋', '不凡', '问天'],
  FEMALE: ['红袖', '听雪', '如烟', '凝霜', '清歌', '月华', '采薇', '若兰', '灵犀', '晚晴'],
};

/** A free name for a new role: family name and given name, with a number once they run out. */
export function randomName(sex: 'MALE' | 'FEMALE', isTaken: (name: string) => boolean): string {
  const given = GIVEN[sex] ?? GIVEN.FEMALE;
  for (let tries = 0; tries < 50; tries++) {
    const name = pick(FAMILY) + pick(given);
    if (!isTaken(name)) return name;
  }
  return `${pick(FAMILY)}${pick(given)}${Date.now() % 1000}`;
}

function pick(list: readonly string[]): string {
  return list[Math.floor(Math.random() * list.length)];
}
