import type { CorpsFlag } from '#model/guild/CorpsFlagBaseCell';
import { CorpsFlagSettingLO } from '#tables/guild/CorpsFlagSettingLO';

/** What a flag is made of, in the order of the tabs. */
export const FLAG_PARTS = [
  { field: 'backgroundId', name: '外观', type: 'background' },
  { field: 'colorId', name: '颜色', type: 'COLOR' },
  { field: 'icon', name: '图腾', type: 'flag' },
] as const satisfies readonly { field: keyof CorpsFlag; name: string; type: string }[];

export type FlagPart = (typeof FLAG_PARTS)[number];

export function choicesOf({ type }: FlagPart): readonly number[] {
  return CorpsFlagSettingLO.getMulti(['type'], [type]).map(({ id }) => id);
}

/** `choose` picks one of each kind. */
export function flagOf(choose: (ids: readonly number[]) => number | undefined): CorpsFlag {
  const [backgroundId = 0, colorId = 0, icon = 0] = FLAG_PARTS.map((part) => choose(choicesOf(part)));
  return { backgroundId, colorId, icon };
}

export function defaultFlag(): CorpsFlag {
  return flagOf(([first]) => first);
}
