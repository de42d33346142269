interface CorpsMatchFortressVo {
  name: string;
  /** The building of the homestead that it looks like. */
  house: string;
  enterNum: number;
  prelockIds?: number[];
  buff?: Partial<Record<'unitValueMap' | 'unitRateMap', Readonly<Record<string, number>>>>;
}

/** The fortresses from the front to the heart. */
const WAY: readonly CorpsMatchFortressVo[] = [
  { name: '听潮渡', house: 'tea', enterNum: 3, buff: { unitValueMap: { HP: 0.03 } } },
  { name: '望江楼', house: 'inn', enterNum: 3 },
  { name: '落雁坡', house: 'farm', enterNum: 3, buff: { unitValueMap: { SPEED: 0.03 } } },
  { name: '青龙寨', house: 'drill', enterNum: 4, prelockIds: [1, 2], buff: { unitValueMap: { ATTACK: 0.05 } } },
  { name: '白虎寨', house: 'forge', enterNum: 4, prelockIds: [2, 3], buff: { unitValueMap: { DEFEND: 0.05 } } },
  {
    name: '藏兵阁',
    house: 'treasury',
    enterNum: 4,
    prelockIds: [4, 5],
    buff: { unitValueMap: { ATTACK: 0.03 }, unitRateMap: { CRITICAL: 0.05 } },
  },
  { name: '中军帐', house: 'hall', enterNum: 5, prelockIds: [6], buff: { unitRateMap: { DAMAGE_BOOST: 0.08 } } },
];

export const FORTRESSES = WAY.map((fortress, index) => ({ ...fortress, id: index + 1 }));

/** The chests of a round. */
export const [WIN_CHEST, LOSS_CHEST] = [83201, 83202] as const;
