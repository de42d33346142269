import { SOUL_SAND } from '../gear/souls';
import { art } from '../martialArts/martialArts';
import { Item } from '../superPet/beasts';

interface Box {
  name: string;
  desc: string;
  /** The things of which each box holds one. */
  finds: readonly string[];
  /** What an opened box adds to the score, and what the score pays for one. */
  score: number;
  price: number;
}

/** From plain to precious; their ids count from 1. A reward of three of the second kind is "7_2_3". */
export const BOXES: readonly Box[] = [
  {
    name: '木匣',
    desc: '寻常人家的旧木匣，装着跌打伤药和几吊铜钱。',
    finds: ['2_1001_3', `2_${Item.FOOD}_30`, `2_${SOUL_SAND}_20`, '0_0_8000'],
    score: 5,
    price: 40,
  },
  {
    name: '铜匣',
    desc: '镖局押运的铜匣，锁孔早已锈死。',
    finds: [`2_${Item.FOOD}_80`, `2_${SOUL_SAND}_50`, '2_1201_3', '0_0_20000', art(9)],
    score: 10,
    price: 80,
  },
  {
    name: '银匣',
    desc: '官宦内宅流出的银匣，匣底多有夹层。',
    finds: ['2_1102_10', '2_1211_5', '2_1501_1', '0_1_20', art(13)],
    score: 20,
    price: 150,
  },
  {
    name: '金匣',
    desc: '前朝王府的金匣，专藏武林秘本。',
    finds: ['2_1103_5', '2_1212_3', '2_1002_2', '0_1_60', art(18)],
    score: 40,
    price: 300,
  },
  {
    name: '玉匣',
    desc: '昆仑寒玉所琢，传说其中封着失传的绝学。',
    finds: ['2_1103_12', '2_13104_3', '0_1_150', art(22), art(24)],
    score: 80,
    price: 600,
  },
];

export const boxes = (kind: number, amount: number) => `7_${kind}_${amount}`;
