import { component } from '#engine/scene/ClassRegistry';
import { StringUtil } from '#framework/StringUtil';
import { QualityUtil } from '#model/quality/QualityUtil';
import { MartialArtsConfigLO } from '#tables/martialArts/MartialArtsConfigLO';
import { PetBaseConfigLO } from '#tables/pet/PetBaseConfigLO';
import { CBaseView } from '#ui/base/CBaseView';
import { bind } from '#ui/layout/bind';
import { Look, TypeSize } from '#ui/layout/look';
import { column, image, label, progress, view } from '#ui/layout/pieces';
import type { BattleMAInfoVo, BattleUnitVo } from '../../../sim/data/BattleInitInfo';
import { artLooks } from '../../hud/artLooks';
import { type BattleDamageStatData, DEEDS, type Deeds } from './BattleDamageStatData';

const CAPTIONS = { damage: '伤害', recover: '治疗', breakSkillTimes: '打断', dodgeBodyTimes: '闪避' };
const SMALL = { size: TypeSize.small };

const DeedBarH = bind(
  CBaseView,
  {
    captionTF: label('', { x: -72, y: 6, align: 'left', color: Look.fadedInk, ...SMALL }),
    valueTF: label('', { x: 72, y: 6, align: 'right', ...SMALL }),
    shareBar: progress({ x: 0, y: -12, w: 288, scale: 0.5 }),
  },
  { w: 144, h: 38 },
);

/** A number with a bar for its share of the side's total. */
@component('DeedBar')
class DeedBar extends DeedBarH {
  show(caption: string, value: number, total: number): void {
    this.captionTF.text = caption;
    this.valueTF.text = StringUtil.num2Wan(value);
    this.shareBar.alpha = value > 0 ? 1 : 0.2;
    this.shareBar.progress = total > 0 ? value / total : 0;
  }
}

const DamageItemH = bind(
  CBaseView,
  {
    qualityImg: image('', { x: -80, y: 20, w: 88, h: 88 }),
    iconImg: image('', { x: -80, y: 20, w: 76, h: 76 }),
    nameTF: label('', { x: -80, y: -44, w: 92, ...SMALL }),
    barBox: column(
      { x: 48, y: 0, gap: 0 },
      {
        damageBar: view(() => DeedBar),
        recoverBar: view(() => DeedBar),
        breakSkillTimesBar: view(() => DeedBar),
        dodgeBodyTimesBar: view(() => DeedBar),
      },
    ),
  },
  { frame: 'card', w: 272, h: 184 },
);

/** Common base for the rows of a battle's statistics. */
class DamageItem extends DamageItemH {
  protected showHead(name: string, icon: string, quality: number): void {
    this.nameTF.text = name;
    this.iconImg.skin = icon;
    this.qualityImg.skin = QualityUtil.getQualityUrl(quality);
  }

  protected showDeeds(own: Partial<Deeds> | undefined, total: Deeds): void {
    for (const deed of DEEDS) this[`${deed}Bar`].show(CAPTIONS[deed], own?.[deed] ?? 0, total[deed]);
  }
}

/** The row of one martial art. */
@component('BattleDamageMaItem')
export class BattleDamageMaItem extends DamageItem {
  declare dataSource: BattleMAInfoVo;

  setData(stats: BattleDamageStatData): void {
    const art = this.dataSource;
    const row = MartialArtsConfigLO.get(art.baseId);
    this.showHead(row?.name ?? '', row?.squareIcon ?? '', artLooks.starQuality(art));
    this.showDeeds(stats.martialArtsRecord(art.baseId), stats.maInfo);
  }
}

/** The row of one companion. */
@component('BattleDamagePetItem')
export class BattleDamagePetItem extends bind(DamageItem, { roleImg: image('', { x: -108, y: 60, w: 48, h: 48 }) }) {
  declare dataSource: BattleUnitVo;

  setData(stats: BattleDamageStatData): void {
    const { id, unitModelInfo } = this.dataSource;
    const row = PetBaseConfigLO.get(unitModelInfo.baseId);
    this.roleImg.skin = stats.isLeader(this.dataSource) ? 'img_xk_icon_zhugong' : 'img_xk_icon_xiezhu';
    this.showHead(row?.name ?? '', row?.headImg ?? '', row?.quality ?? 0);
    this.showDeeds(stats.uploadVo(unitModelInfo.unitType, id), stats.petInfo);
  }
}
