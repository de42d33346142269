import { type ArtElement, MARTIAL_ARTS } from './martialArts';

export const CAMPS = [
  {
    id: 1,
    stem: 'zheng',
    name: '正道',
    desc: '心怀天下，剑护苍生。',
    color: '#3f7d68',
    element: 'wind',
    emblem: 'yin-yang',
    epithet: '圣',
  },
  {
    id: 2,
    stem: 'xie',
    name: '魔道',
    desc: '随心所欲，百无禁忌。',
    color: '#b23a2e',
    element: 'dark',
    emblem: 'oni',
    epithet: '魔',
  },
] as const;

export const CAMP_ATTRIBUTES = [
  { id: 1, name: '刚劲', desc: '刚猛之劲，无坚不摧。', stem: 'gang', emblem: 'fist', type: 'ATTACK', value: 40 },
  { id: 2, name: '气血', desc: '气血充盈，生生不息。', stem: 'qi', emblem: 'heart-drop', type: 'HP', value: 480 },
  { id: 3, name: '柔劲', desc: '以柔克刚，四两拨千斤。', stem: 'rou', emblem: 'wave-crest', type: 'DEFEND', value: 16 },
  { id: 4, name: '道心', desc: '博采众长，方见本心。', stem: 'xin', emblem: 'meditation', type: 'ATTACK', value: 60 },
];

export const CAMP_LEVELS = [1, 2, 3, 4, 5];

/** The fighting arts that begin with five stars take a side; fire and darkness are the demon's. */
export const CAMP_ARTS = MARTIAL_ARTS.filter(({ star, power }) => star === 5 && power > 0).map((art) => {
  const camp = CAMPS[art.element === 'fire' || art.element === 'dark' ? 1 : 0];
  return { art, camp, stem: `art${art.id}_${camp.stem}`, painting: `${camp.element}_${art.emblem}_great` };
});

type SkinLine = [artId: number, name: string, element: ArtElement, emblem: string, way: 'free' | 'paid' | 'condition'];

// biome-ignore format: a table
const SKIN_LINES: SkinLine[] = [
  [8, '洛水神女', 'water', 'mermaid', 'paid'],
  [8, '月下飞仙', 'thunder', 'night-sky', 'condition'],
  [8, '踏雪寻梅', 'ice', 'flowers', 'free'],
  [7, '赤焰麒麟', 'dark', 'spiked-dragon-head', 'paid'],
  [6, '独钓星河', 'thunder', 'fishing-pole', 'condition'],
];

/** The skins beside the look that each of their kinds has anyway. */
export const SKINS = SKIN_LINES.map(([artId, name, element, emblem, way], index) => ({
  id: artId * 100 + index + 1,
  artId,
  name,
  painting: `${element}_${emblem}_great`,
  way,
}));

/** A condition skin comes with this tier of its art's cultivation. */
export const SKIN_TIER = 5;

/** The client asks whether a skin has each picture, so a bundle has to list them. */
export const SKIN_PICTURES = SKINS.flatMap(({ id }) => ['kp', 'dj', 'kptxt'].map((kind) => `img_wx_${kind}_skin${id}`));

/** The skeletons of living cards and banners, each with its painting. A free skin has only its still picture. */
export const LIVING_ART = new Map<string, string>([
  ...SKINS.filter(({ way }) => way !== 'free').map(
    ({ id, painting }) => [`dkp_skin${id}`, `art_card_${painting}`] as const,
  ),
  ...CAMP_ARTS.flatMap(({ stem, painting }) => [
    [`dkp_${stem}`, `art_card_${painting}`] as const,
    [`banner_${stem}`, `art_wide_${painting}`] as const,
  ]),
]);

/** The stored battle that shows an art at work. */
export const previewReportOf = (artId: number): string => `ArtPreview_${artId}`;
