import { App } from '#framework/App';
import { SingletonM } from '#framework/decorators';
import {
  PostAttrParser,
  PostHeroParser,
  PostItemParser,
  type PostKeyParser,
  PostNameParser,
  PostRewardParser,
  PostShowContentParser,
} from './postParsers';
import type { PostValues } from './records';

/** The kind of each key. Some kinds have no parser: their markers stay empty. */
const KIND_OF_KEY = {
  quantity: 'CONTENT',
  name: 'NAME',
  content: 'CONTENT',
  player: 'PLAYER',
  corp: 'CORP',
  job: 'JOB',
  item: 'ITEM',
  equip: 'ITEM',
  rewards: 'REWARDS',
  reward: 'REWARDS',
  number: 'CONTENT',
  numbers: 'NUMBERS',
  hero: 'HERO',
  rankQuality: 'RANGK_BOX',
  riding: 'RIDING',
  herotype: 'HEROTYPE',
  mount: 'MOUNT',
  mount_beast: 'MOUNT_BEAST',
  type: 'FLATPEACH',
  tousen: 'TOUSEN',
  fragment: 'FRAGMENT',
} as const;
const KINDS = new Map(Object.entries(KIND_OF_KEY));

export type PostKeyType = (typeof KIND_OF_KEY)[keyof typeof KIND_OF_KEY] | 'ATTRIBUTE';
type Mode = typeof PostContentParser.GET_DATA | typeof PostContentParser.GET_SHOW;

/** Turns one marker of a template into text. What it can't make out becomes nothing, and a line in the log. */
@SingletonM
export class PostContentParser {
  declare static readonly ins: PostContentParser;
  static readonly GET_DATA = 'GET_DATA';
  static readonly GET_SHOW = 'GET_SHOW';

  private readonly parsers: Partial<Record<PostKeyType, PostKeyParser>> = {
    ATTRIBUTE: new PostAttrParser(),
    NUMBERS: new PostNameParser(),
    NAME: new PostNameParser(),
    CONTENT: new PostNameParser(),
    PLAYER: new PostNameParser(),
    CORP: new PostNameParser(),
    HERO: new PostHeroParser(),
    ITEM: new PostItemParser(),
    HEROTYPE: new PostShowContentParser(),
    REWARDS: new PostRewardParser(),
  };

  getOnlyData(marker: string, data: PostValues | undefined): string {
    return this.parser(marker, data, PostContentParser.GET_DATA);
  }

  getShowData(marker: string, data: PostValues | undefined): string {
    return this.parser(marker, data, PostContentParser.GET_SHOW);
  }

  parser(marker: string, data: PostValues | undefined, mode: Mode): string {
    if (!data) return '';
    const expression = marker.slice(1, -1);
    const [key, index, attribute] = this.getParam(expression);
    if (key === undefined) return complain(`${expression}：错误的命名格式`);
    const kind = KINDS.get(key);
    if (!kind) return complain(`${key}：不存在对应的解析关键字`);
    const parser = this.getParser(kind);
    if (!parser) return complain(`${key}：不存在对应的解析器`);
    parser.keyName = key;
    parser.attribute = attribute ?? '';
    const textAt = (at: number) =>
      mode === PostContentParser.GET_DATA ? parser.getKeyEncode(at, data) : parser.getKeyShow(at, data);
    if (index !== undefined) return textAt(Number(index));
    const value = data[key];
    if (value === undefined || value === null) return complain(`${key}：服务端传的数据不是数组,或者无数据`);
    return Array.isArray(value) && kind !== 'REWARDS' ? value.map((_, at) => textAt(at)).join('、') : textAt(0);
  }

  /** The parts of "key", "key[index]" or "key[index].attribute"; none when a bracket is left open. */
  getParam(expression: string): string[] {
    if (!expression.includes('[')) return [expression];
    const parts = /^([^[]*)\[([^\]]*)\](?:[^.]*\.(.*))?/.exec(expression) ?? [];
    return parts.slice(1).filter((part) => part !== undefined);
  }

  getParser(kind: PostKeyType): PostKeyParser | undefined {
    return this.parsers[kind];
  }
}

function complain(line: string): string {
  App.log.log(line);
  return '';
}
