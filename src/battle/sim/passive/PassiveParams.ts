import { attrsOf, fieldsOf, flagOf, groupsOf } from '../core/content';
import { simLog } from '../core/simLog';
import type { WeightExtractor } from '../core/WeightExtractor';

/** The parameters of a passive by name. Each effect names those that it reads. Odd spellings are those of the data. */
export interface PassiveParams {
  /** The main coefficient: a share or a time. */
  CONEFFICIENT?: number;
  CONEFFICIENTS?: number[];
  EFFECT_TAG?: string;
  /** True if the buff goes to the owner itself. */
  SELF?: boolean;
  BUFF_ID?: string;
  BUFF_IDS?: string[];
  BUFF_A?: string;
  BUFF_B?: string;
  BUFF_TAG?: string;
  BUFF_TAGS?: string[];
  /** Selector chain that finds the affected units. */
  SELECT_ID?: string;
  PRO?: number;
  /** Chance of the `MULTI` bonus for each unit hit by a splash. */
  EFFECT_PRO?: number;
  MULTI?: number;
  MAX_MULTI?: number;
  TARGETS_NUM?: number;
  HP_PER?: number;
  LAYER_COEF?: number;
  SECTION?: number;
  MAX_DISTANCE?: number;
  ADD_ATTRS?: Map<string, number>;
  MAX_TIMES?: number;
  TIMES?: number;
  DERATE_DAMAGE?: number;
  ADD_DAMAGE?: number;
  SKILL_TAG?: string;
  SKILL_TAGS?: string[];
  ATTR_NAME?: string;
  IS_PHSY?: boolean;
  WAVE?: number;
  /** A `UnitState` bit. */
  STATE?: number;
  PER?: number;
  ADD_PER?: number;
  COST_PER?: number;
  FAKE_SKILL_ID?: string;
  /** Battle type of a martial art. */
  MA_TYPE?: string;
  ELEMENT?: string;
  PASSIVE_ID?: string;
  /** Haste while a skill is repeated. */
  SPEED?: number;
  /** ms */
  DELAY_TIME?: number;
  RANGE?: number[];
  WEIGHT_EXTRACTOR?: WeightExtractor<number>;
}

export type ParamName = keyof PassiveParams;

export type NumberParam = {
  [K in ParamName]: NonNullable<PassiveParams[K]> extends number ? K : never;
}[ParamName];

export type TextParam = {
  [K in ParamName]: NonNullable<PassiveParams[K]> extends string ? K : never;
}[ParamName];

export type ParamReader = (content: string) => PassiveParams;

type Kind = 'number' | 'text' | 'flag';

/** Parameters that aren't listed here are numbers. */
const KINDS: Partial<Record<ParamName, Kind>> = {
  EFFECT_TAG: 'text',
  SELF: 'flag',
  BUFF_ID: 'text',
  BUFF_IDS: 'text',
  BUFF_A: 'text',
  BUFF_B: 'text',
  BUFF_TAG: 'text',
  BUFF_TAGS: 'text',
  SELECT_ID: 'text',
  SKILL_TAG: 'text',
  SKILL_TAGS: 'text',
  ATTR_NAME: 'text',
  IS_PHSY: 'flag',
  FAKE_SKILL_ID: 'text',
  MA_TYPE: 'text',
  ELEMENT: 'text',
  PASSIVE_ID: 'text',
};

const WHOLE: ReadonlySet<ParamName> = new Set(['MAX_TIMES', 'TIMES']);

/**
 * Parses a passive's content by a format like "PRO,SELECT_ID;ADD_ATTRS". ";" separates groups, and "," fields. `NAME=1`
 * has a default for a missing field, `NAME#` is cut to a whole number, `NAME...` takes all remaining fields of its
 * group as a list, and `ADD_ATTRS` takes a whole group of attributes. Other missing fields stay undefined.
 */
export function params(format: string): ParamReader {
  const groups = groupsOf(format).map(fieldsOf);
  return (content) => {
    const found: Record<string, unknown> = {};
    const texts = groupsOf(content);
    groups.forEach((fields, index) => {
      readGroup(found, fields, texts[index]);
    });
    return found as PassiveParams;
  };
}

function readGroup(found: Record<string, unknown>, fields: string[], group: string | undefined): void {
  if (fields[0] === 'ADD_ATTRS') {
    found.ADD_ATTRS = attrsOf(group);
    return;
  }
  const texts = fieldsOf(group);
  fields.forEach((field, index) => {
    const [name, fallback = ''] = field.replace(/\.\.\.|#/, '').split('=') as [ParamName, string | undefined];
    if (field.endsWith('...')) found[name] = texts.slice(index).map((text) => read(name, text));
    else {
      const value = read(name, texts[index] || fallback);
      if (value !== undefined) found[name] = field.endsWith('#') ? Math.trunc(Number(value)) : value;
    }
  });
}

/** Undefined for an empty text or an invalid number. */
function read(name: ParamName, text: string): string | number | boolean | undefined {
  if (text === '') return undefined;
  const kind = KINDS[name] ?? 'number';
  if (kind === 'text') return text.trim();
  if (kind === 'flag') return flagOf(text);
  const number = Number.parseFloat(text);
  if (!Number.isNaN(number)) return WHOLE.has(name) ? Math.trunc(number) : number;
  simLog.error('被动参数不是数字:', name, text);
  return undefined;
}
