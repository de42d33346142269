import { App } from '#framework/App';
import type { ConditionName } from '#framework/ConditionType';
import type { Listener } from '#framework/core/Listener';

/** The models that announce a change, by the name of the event. */
export type EventSources = Readonly<Record<string, Listener | undefined>>;

/** Tests and describes all conditions of one type. Each type has a form of its own for the content. */
export interface ConditionParser {
  /** With `showTips` a failed test tells the player what is missing. */
  checkCondition(content: string, showTips?: boolean): boolean;
  getConditionDesc(content: string): string;
  /** Numbers for a progress display, mostly what the player has and what is asked for. */
  getConditionValue(content: string): readonly number[];
  /** The events after which the test may have another result. */
  getEventInfo(): EventSources;
  /** A description short enough for a plate: "30级". */
  getShortDesc?(content: string): string;
  /** The description as rich text, with the number in colour. */
  getConditionDescHTML?(content: string): string;
}

export type ConditionParsers = Readonly<Partial<Record<ConditionName, ConditionParser>>>;

export interface ConditionSpec {
  passes(content: string): boolean;
  /** The toast of a failed test. A type without this shows none. */
  tip?(content: string): string | undefined;
  /** The description. Without it, `tip` is used. */
  desc?(content: string): string;
  value?(content: string): readonly number[];
  /** Called only when a listener subscribes, as a feature's model may be made late. */
  events?(): EventSources;
  short?(content: string): string;
  html?(content: string): string;
}

export function conditionParser(spec: ConditionSpec): ConditionParser {
  return {
    checkCondition(content, showTips = false) {
      if (spec.passes(content)) return true;
      const tip = showTips ? spec.tip?.(content) : undefined;
      if (tip) App.tips.toast(tip);
      return false;
    },
    getConditionDesc: (content) => (spec.desc ?? spec.tip)?.(content) ?? '',
    getConditionValue: (content) => spec.value?.(content) ?? [],
    getEventInfo: () => spec.events?.() ?? {},
    ...(spec.short && { getShortDesc: spec.short }),
    ...(spec.html && { getConditionDescHTML: spec.html }),
  };
}

/** Events of a model that may be made late, so it is asked for only when needed. */
export function told(model: () => Listener | undefined, ...events: string[]): () => EventSources {
  return () => Object.fromEntries(events.map((event) => [event, model()]));
}

/** A condition that is met when a number of a feature's model has reached the content. */
export function reached(
  current: () => number | undefined,
  describe: (content: string) => string,
  events: () => EventSources,
  short?: (content: string) => string,
): ConditionParser {
  return conditionParser({
    passes: (content) => (current() ?? 0) >= numberOf(content),
    tip: describe,
    value: (content) => [current() ?? 0, numberOf(content)],
    events,
    ...(short && { short }),
  });
}

/** A condition on something that is there or not. */
export function present(
  isPresent: (content: string) => boolean | undefined,
  text: string,
  events: () => EventSources,
): ConditionParser {
  return conditionParser({
    passes: (content) => isPresent(content) ?? false,
    tip: () => text,
    value: (content) => [isPresent(content) ? 1 : 0, 1],
    events,
  });
}

/** The whole number at the beginning of a text. */
export function numberOf(content: string): number {
  return Number.parseInt(content, 10);
}

/** The two numbers of a text "a,b". */
export function pairOf(content: string): [number, number] {
  const [first, second] = content.split(',');
  return [numberOf(first ?? ''), numberOf(second ?? '')];
}

export function inColor(text: string | number): string {
  return `<color=#94FF9E>${text}</color>`;
}
