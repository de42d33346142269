import { RichText } from '#engine/text/RichText';
import { App } from '#framework/App';
import { RewardModel } from '#model/reward/RewardModel';
import type { RewardRecord } from '#model/reward/RewardRecord';
import { RewardType } from '#model/reward/RewardType';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import type { PostValues } from './records';

const REWARD_TEMPLATE = '<color={color}>{name}</color>{sign}{amount}';

/** A value of a notice as text. Players choose their names, so no value ever counts as markup, in a tag either. */
export function literal(value: unknown): string {
  return RichText.escape(String(value ?? ''))
    .replaceAll('"', '&quot;')
    .replaceAll("'", '&apos;');
}

/** Gives the value of one key: this class as data, its subclasses also as words. */
export class PostKeyParser {
  /** The key at hand. One parser serves all keys of its kind. */
  keyName = '';
  /** The field that the expression at hand names, if it has three parts. */
  attribute = '';

  getKeyEncode(index: number, data: PostValues): string {
    const value = this.valueAt(index, data);
    if (value === undefined) return '';
    return literal(Array.isArray(data[this.keyName]) ? JSON.stringify({ [this.keyName]: value }) : value);
  }

  getKeyShow(_index: number, _data: PostValues): string {
    return '';
  }

  protected valueAt(index: number, data: PostValues): unknown {
    const whole = data[this.keyName];
    const value = Array.isArray(whole) ? whole[index] : whole;
    if (value !== undefined && value !== null) return value;
    if (!Array.isArray(whole)) App.log.log(`无法解析公告关键字：${this.keyName}`);
    else App.log.log(`公告关键字：${this.keyName}${index < whole.length ? ',该属性无数据' : ',下标溢出'}`);
    return undefined;
  }
}

/** Fills a key with one value: with the field that the expression names, else in words that the subclass finds for it. */
export class PostShowContentParser extends PostKeyParser {
  override getKeyShow(index: number, data: PostValues): string {
    const value = this.valueAt(index, data);
    if (value === undefined) return '';
    const field = fieldOf(value, this.attribute);
    return field === undefined ? this.findShowContent(value) : literal(field);
  }

  protected findShowContent(_value: unknown): string {
    return '';
  }
}

/** Numbers, texts, and what has a name: players and guilds. */
export class PostNameParser extends PostShowContentParser {
  protected override findShowContent(value: unknown): string {
    return literal(typeof value === 'object' ? fieldOf(value, 'name') : value);
  }
}

/** A companion, by its id or as a record. */
export class PostHeroParser extends PostShowContentParser {
  protected override findShowContent(value: unknown): string {
    return PetBaseConfigLO.get(codeOf(value))?.name ?? literal(fieldOf(value, 'name'));
  }
}

/** An item by its id, or anything by its reward record. */
export class PostItemParser extends PostShowContentParser {
  protected override findShowContent(value: unknown): string {
    const type = String(fieldOf(value, 'type') ?? RewardType.ITEM.name);
    return describe([{ type, code: codeOf(value), amount: Number(fieldOf(value, 'amount') ?? 1) }]).join('');
  }
}

/** Shows only a field that the expression names. */
export class PostAttrParser extends PostShowContentParser {
  protected override findShowContent(): string {
    App.log.log(`公告关键字：${this.keyName},无属性：$${this.attribute}或该属性无数据`);
    return '';
  }
}

/** All rewards of its key in one text, the best first. */
export class PostRewardParser extends PostKeyParser {
  override getKeyShow(_index: number, data: PostValues): string {
    const value = data[this.keyName];
    if (Array.isArray(value)) return describe(RewardModel.ins.mergeReward(value)).join('');
    const [type, quantity] = [fieldOf(value, 'type'), fieldOf(value, 'quantity')];
    if (!type || type === RewardType.EXP.name) return quantity ? `${literal(quantity)}经验` : '';
    return describe([{ type: String(type), code: codeOf(value), amount: Number(fieldOf(value, 'amount')) }]).join(',');
  }
}

function describe(records: readonly RewardRecord[]): string[] {
  const parsers = RewardModel.ins.getClientParserList(records) ?? [];
  parsers.sort((a, b) => b.quality - a.quality);
  const texts = RewardModel.ins.outputAllDesc(parsers, REWARD_TEMPLATE);
  for (const parser of parsers) App.pool.recover(parser);
  return texts;
}

function fieldOf(value: unknown, field: string): unknown {
  return (typeof value === 'object' && value ? Reflect.get(value, field) : undefined) ?? undefined;
}

function codeOf(value: unknown): number {
  return Number(fieldOf(value, 'code') ?? fieldOf(value, 'baseId') ?? fieldOf(value, 'id') ?? value);
}
