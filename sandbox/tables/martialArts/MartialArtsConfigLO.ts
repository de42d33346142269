import { rows } from '#tables/core/TableWriter';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { type ArtElement, MARTIAL_ARTS, type MartialArt } from './martialArts';

/** A label, and after the bar what a tap on it tells. */
const TAGS: Record<ArtElement, string> = {
  fire: '炽烈|至刚至阳，以猛攻压垮对手。',
  ice: '玄寒|寒气侵体，令对手举步维艰。',
  water: '绵柔|连绵不绝，愈战愈勇。',
  wind: '轻灵|来去如风，先发制人。',
  earth: '厚重|势大力沉，以拙破巧。',
  thunder: '迅雷|一击即中，不留余地。',
  poison: '奇毒|伤人于无形，久战必胜。',
  light: '浩然|正气凛然，诸邪退避。',
  dark: '幽玄|出手难测，攻人不备。',
};

function jobOf({ id, type }: MartialArt): string {
  if (type === 'QING_GONG') return '身法|放入轻功位，在战斗中腾挪闪避。';
  if (type === 'XIN_FA') return '护体|放入心法位，在战斗中疗伤护身。';
  return id % 4 === 0 ? '群攻|一招同时攻击多名敌人。' : '单体|全力攻击一名敌人。';
}

export default rows(
  MartialArtsConfigLO,
  MARTIAL_ARTS.map((art) => {
    const { id, name, type, star, isGreat, element, desc } = art;
    return {
      id,
      type: isGreat ? 'AN' : type,
      battleType: type,
      effectId: type === 'QING_GONG' ? `QG_${id}` : '',
      name,
      isGreat,
      job: jobOf(art),
      tag: TAGS[element],
      galleryExp: 10 * star,
      skillTag2Lv: { [id]: star },
      cultivateId: 1,
      jhcwdes: desc,
      bigKapaiIcon: `skill_big_${id}`,
      kapaiIcon: `skill_kp_${id}`,
      kapaiHNameIcon: `name_${name}`,
      kapaiVNameIcon: `vname_${name}`,
      minKapaiNameIcon: `name_${name}`,
      minKapaiIcon: `skill_min_${id}`,
      squareIcon: `skill_${id}`,
      featureIcon: 'img_wx_txicon',
      featureName: '特性',
      rewards: `0_1_${10 * star}`,
      decomposeRewards: `2_1102_${star * 5}`,
      isInRank: Number(isGreat),
    };
  }),
);
