import { AttributeMgr } from '#model/attribute/AttributeMgr';
import type { AttrValue } from '#model/attribute/AttrValue';
import type { BaseRewardParser } from '#model/reward/BaseRewardParser';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { skillTexts } from '#model/tips/skillText';
import type { ConfigDict } from '#tables/core/ConfigDict';

type Attrs = readonly AttrValue[] | undefined;

const GREAT_LOOK = { picture: 'img_wx_tujian_pinzhi04', stroke: '#A03333' };

function lookOf(quality: number, isGreat: boolean): typeof GREAT_LOOK {
  if (isGreat) return GREAT_LOOK;
  if (quality <= 2) return { picture: 'img_wx_tujian_pinzhi01', stroke: '#385A9A' };
  return quality === 3
    ? { picture: 'img_wx_tujian_pinzhi02', stroke: '#6A4095' }
    : { picture: 'img_wx_tujian_pinzhi03', stroke: '#B86425' };
}

function colored(text: string, color: string, outline: string): string {
  if (!color) return text;
  const inner = `<color=${color}>${text}</color>`;
  return outline ? `<outline color=${outline} width=2>${inner}</outline>` : inner;
}

/** Turns attributes, skills and rewards into what the screens of the martial arts show. */
export class MartialArtsUtil {
  /** Each attribute with its next value as `addValue`, or with the difference. */
  static attrAddValue(current: Attrs, next: Attrs, asDelta = false): readonly AttrValue[] {
    if (!next) return current ?? [];
    const unpaired = [...next];
    const paired = (current ?? []).map((attr) => {
      const index = unpaired.findIndex(({ type }) => type === attr.type);
      const [partner] = index < 0 ? [] : unpaired.splice(index, 1);
      return partner
        ? { type: attr.type, value: attr.value, addValue: partner.value - (asDelta ? attr.value : 0) }
        : attr;
    });
    return [...paired, ...unpaired.map(({ type, value }) => ({ type, value: 0, addValue: value }))];
  }

  /** The old attributes that have changed, each with its whole gain as `addValue`. */
  static compareAttrs(old: Attrs, fresh: Attrs): AttrValue[] {
    const values = AttributeMgr.ins.fixedValue2Obj(fresh ?? []);
    return (old ?? []).flatMap(({ type, value }) => {
      const now = values[type] ?? value;
      return now === value ? [] : { type, value, addValue: Math.floor(now - value) };
    });
  }

  /** "攻击/生命：10/200" as rich text. */
  static attrDesc(attrs: Attrs, nameColor = '', valueColor = '', nameOutline = '', valueOutline = ''): string {
    if (!attrs?.length) return '';
    const texts = attrs.map((attr) => AttributeMgr.getAlterTrans(attr));
    const names = `${texts.map(([name]) => name).join('/')}：`;
    const values = texts.map(([, value]) => value).join('/');
    return colored(names, nameColor, nameOutline) + colored(values, valueColor, valueOutline);
  }

  /** The line of attributes, and below it the skills. */
  static desc(skills: ConfigDict<number> | undefined, attrs?: Attrs, nameColor = '', valueColor = ''): string {
    return [MartialArtsUtil.attrDesc(attrs, nameColor, valueColor), skillTexts(skills)].filter(Boolean).join('\n');
  }

  /** Adds up the records of each thing. The things stay in the order in which they first appear. */
  static mergeReward(records: readonly RewardRecord[] | undefined): RewardRecord[] {
    const sums = new Map<string, RewardRecord>();
    for (const { type, code, amount } of records ?? []) {
      const key = `${type}_${code}`;
      sums.set(key, { type, code, amount: amount + (sums.get(key)?.amount ?? 0) });
    }
    return [...sums.values()];
  }

  static creatParsers(records: readonly RewardRecord[] | undefined): BaseRewardParser[] | undefined {
    return records?.length ? RewardModel.ins.getClientParserList(records) : undefined;
  }

  /** The ground of a group in the handbook, and the outline of its title. */
  static defaultQuality(quality: number, isGreat: boolean): string {
    return lookOf(quality, isGreat).picture;
  }

  static defaultQualityStrokeColor(quality: number, isGreat: boolean): string {
    return lookOf(quality, isGreat).stroke;
  }
}
