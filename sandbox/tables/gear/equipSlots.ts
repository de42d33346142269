/**
 * The slots of gear, in their order, with the base attributes of their pieces. Each quality has a name and a look:
 * a pigment, or another emblem with one.
 */
export const EQUIP_SLOTS = [
  {
    name: '兵刃',
    icon: 'tasselled-sword',
    attrs: ['ATTACK', 'SPEED'],
    names: '铁脊剑 青钢剑 松纹古剑 秋水长剑 龙渊剑 太阿神剑',
    looks: 'steel ice leaf blue violet gold',
  },
  {
    name: '衣袍',
    icon: 'robe',
    attrs: ['HP', 'DEFEND'],
    names: '粗布短打 青衫 云纹锦袍 金丝软甲 天蚕宝衣 九霄羽衣',
    looks: 'wood jade blue gold paper rose',
  },
  {
    name: '头冠',
    icon: 'hair-crown',
    attrs: ['HP', 'DEFEND'],
    names: '竹斗笠 逍遥巾 束发银冠 紫金冠 七星道冠 通天冠',
    looks: 'bamboo-hat_paper scholar-cap_blue steel violet ice gold',
  },
  {
    name: '鞋履',
    icon: 'boots',
    attrs: ['SPEED', 'HP'],
    names: '草履 皂靴 追风靴 踏雪履 凌波履 步云履',
    looks: 'leaf steel amber ice blue violet',
  },
  {
    name: '腰带',
    icon: 'belt',
    attrs: ['HP', 'DEFEND'],
    names: '麻绳束腰 牛皮带 狮蛮带 白玉带 蟠龙带 乾坤绦',
    looks: 'paper wood amber ice gold violet',
  },
  {
    name: '指环',
    icon: 'ring',
    attrs: ['ATTACK', 'HP'],
    names: '黄铜戒 银丝戒 翡翠扳指 玄铁指环 七宝指环 日月同辉戒',
    looks: 'amber steel jade blue violet gold',
  },
  {
    name: '护腕',
    icon: 'bracer',
    attrs: ['ATTACK', 'DEFEND'],
    names: '布护腕 皮护腕 镔铁护腕 虎啸护腕 麒麟臂甲 擎天护腕',
    looks: 'paper wood steel amber red gold',
  },
  {
    name: '玉佩',
    icon: 'jade-pendant',
    attrs: ['ATTACK', 'HP'],
    names: '平安扣 青玉佩 双鱼佩 暖玉螭纹佩 凤鸣佩 昆仑古玉',
    looks: 'jade ice blue rose red gold',
  },
].map(({ names, looks, ...slot }) => ({
  ...slot,
  names: names.split(' '),
  icons: looks.split(' ').map((look) => `ware_${look.includes('_') ? look : `${slot.icon}_${look}`}`),
}));

/** A row of `EquipConfigLO`. */
export const equipIdOf = (type: number, quality: number): number => type * 10 + quality;

/** Gear drops from this level on: a player's first minutes are left in peace. */
export const GEAR_LEVEL = 4;
