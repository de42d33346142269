import { expect, test } from 'vitest';
import { StringUtil } from './StringUtil';
import { DateUtil } from './time/DateUtil';
import { TimerMgr } from './time/TimerMgr';

// biome-ignore lint/suspicious/noExplicitAny: each row calls another function
const cases: [(...args: any[]) => unknown, unknown[], unknown][] = [
  [StringUtil.formatStr, ['$1/$2 $1', '$2', 5], '$2/5 $1'],
  [StringUtil.formatStr, ['$1$2', '$&'], '$&$2'],
  [StringUtil.sectionToChinese, [10], '十'],
  [StringUtil.sectionToChinese, [105], '一百零五'],
  [StringUtil.sectionToChinese, [110], '一百一十'],
  [StringUtil.sectionToChinese, [1010], '一千零一十'],
  [StringUtil.sectionToChinese, [9999], '九千九百九十九'],
  [StringUtil.num2Wan, [9999], '9999'],
  [StringUtil.num2Wan, [12345], '1.2万'],
  [StringUtil.num2Wan, [12345, true], '1d2w'],
  [StringUtil.num2Wan, [50000], '5万'],
  [StringUtil.num2Wan, [99999999], '9999.9万'],
  [StringUtil.num2Wan, [123456789], '1.2亿'],
  [StringUtil.num2WanPair, [12400, 12500], ['12400', '12500']],
  [StringUtil.num2WanPair, [12500, 12500], ['1.2万', '1.2万']],
  [StringUtil.num2WanPair, [11999, 12500], ['1.1万', '1.2万']],
  [StringUtil.num2Wan2, [99999], '99999'],
  [StringUtil.num2Wan2, [100000], '10万'],
  [StringUtil.num2Wan8, [99999999.5], '99999999'],
  [StringUtil.num2Per, [0.12345], '12.3%'],
  [StringUtil.num2Per2, [0.12], '12%'],
  [StringUtil.num2Per2, [0.125], '12.5%'],
  [StringUtil.prefixInt, [5, 2], '05'],
  [StringUtil.prefixInt, [123, 2], '23'],
  [StringUtil.goBeyondToPoint, [6, '123456'], '123456'],
  [StringUtil.goBeyondToPoint, [6, '1234567'], '123456...'],
  [StringUtil.goBeyondToPoint, [2, '打😀😀'], '打😀...'],
  [StringUtil.getSize, ['大侠a1'], 6],
  [StringUtil.repBlank, [' 大\t侠\u3000a\n'], '大侠a'],
  [StringUtil.removeHTML, ['<color=red>红</color> 1 < 2'], '红 1 < 2'],
  [StringUtil.fastCheckIsNumber, ['-0X1f'], true],
  [StringUtil.fastCheckIsNumber, ['1.5'], false],
  [StringUtil.fastCheckIsNumber, ['12a'], false],
  [StringUtil.checkValidName, ['123'], 2],
  [StringUtil.checkValidName, ['\u200b'], 2],
  [StringUtil.checkValidName, ['a_b'], 1],
  [StringUtil.checkValidName, ['大侠a1'], 0],
  [StringUtil.containsEmoji, ['大侠 abc 123'], false],
  [StringUtil.containsEmoji, ['😀'], true],
  [StringUtil.containsEmoji, ['1\ufe0f\u20e3'], true],
  [StringUtil.containsEmoji, ['©'], true],
  [StringUtil.strSimilarity, ['大侠', '侠大'], 100],
  [StringUtil.strSimilarity, ['abcd', 'cdef'], 50],
  [StringUtil.isXMLString, ['<b>1</b>'], true],
  [StringUtil.isXMLString, ['1 <b'], false],
  [DateUtil.chineseCountDown, [90061000], '1天1小时'],
  [DateUtil.chineseCountDown, [3661000], '01:01:01'],
  [DateUtil.chineseCountDown, [-5], '00:00:00'],
  [DateUtil.chineseCountDown2, [61000], '01:01'],
  [DateUtil.chineseCountDown2, [90061000], '1天1小时1分钟'],
  [DateUtil.chineseCountDown3, [3661000], '01时01分'],
  [DateUtil.getFormatTime4, [7200000], '2小时'],
  [DateUtil.getLastOnLineTime, [0, 5], '大于1个月'],
  [DateUtil.getLastOnLineTime, [1, 60 * 60000 + 1], '大于1小时'],
  [DateUtil.getLastOnLineTime1, [1, 45 * 60000, '于', '前'], '于30分钟前'],
  [DateUtil.getLastOnLineTime1, [1, 9 * 60000, '于', '前'], '刚刚'],
];

test.each(cases)('%o %j gives %j', (format, args, text) => {
  expect(format(...args)).toEqual(text);
});

test('a time is shown by its age, according to the server’s clock', () => {
  const noon = new Date(2026, 4, 9, 12, 0, 0).getTime();
  TimerMgr.initTime(noon);
  const { ONE_DAY, ONE_HOUSE, ONE_MINUE } = DateUtil;
  const ages = [-ONE_MINUE, 5 * ONE_MINUE, 3 * ONE_HOUSE, ONE_DAY, 400 * ONE_DAY];
  expect(ages.map((age) => DateUtil.timestamp2Chinese(noon - age))).toEqual([
    '刚刚',
    '5分钟前',
    '09:00',
    '5-8 12:00',
    '2025-4-4 12:00',
  ]);
  expect(DateUtil.timestamp2Chinese(noon, true)).toBe('2026-5-9 12:00:00');
  expect([5 * ONE_HOUSE, 49 * ONE_HOUSE].map((age) => DateUtil.timestamp2Chinese2(noon - age))).toEqual([
    '5小时前',
    '2天前',
  ]);
  expect([ONE_HOUSE, 13 * ONE_HOUSE, 3 * ONE_DAY].map((age) => DateUtil.timestamp2Chinese3(noon - age))).toEqual([
    '11:00',
    '昨天',
    '3天前',
  ]);
});
