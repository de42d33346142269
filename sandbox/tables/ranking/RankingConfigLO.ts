import { rows } from '#tables/core/TableWriter';
import { RankingConfigLO } from '#tables/ranking/RankingConfigLO';

const players = (id: string, name: string, heading: string, otherContent = '$V', who = '侠士') => ({
  id,
  name,
  otherContent,
  titles: [who, heading],
});
const guilds = (id: string, name: string, heading: string) => players(id, name, heading, '$V', '帮派');

export default rows(RankingConfigLO, [
  players('MAIN_LINE', '闯荡榜', '已过关卡', '$V关'),
  players('DARK_SINGLE', '掠影榜', '最深梦境', '$V关'),
  players('TOWER', '试炼塔榜', '累计层数', '$V层'),
  players('ENDLESS', '大秘境榜', '最高层数', '$V层'),
  players('TEAM_TOWER', '连环坞榜', '最高层数', '$V层', '队伍'),
  players('DHARMA', '达摩榜', '最高波数', '$V波'),
  players('EVIL_VALLEY', '百凶谷榜', '星数', '$V星'),
  players('PET_DUNGEON', '侠客秘境榜', '进度'),
  players('RUNE_DUNGEON_DAILY', '今日伤害榜', '伤害'),
  players('THEME_TRIAL', '试炼榜', '伤害'),
  players('ITEM_WISH', '献酒榜', '坛数'),
  players('CROSS_ARENA', '英雄擂榜', '积分'),
  players('ABATTOIR', '修罗榜', '战力'),
  players('GROUP_ARENA', '群英榜', '积分'),
  players('GROUP_ARENA_SUPREME', '至尊榜', '积分'),
  players('GROUP_FIGHTING', '段位榜', '段位'),
  players('GROUP_FIGHTING_GLORY', '荣耀榜', '积分'),
  players('FIGHTING_PLATFORM', '八荒榜', '战绩'),
  players('SEEK_WAY', '问道榜', '积分'),
  players('KING_BATTLE', '王者榜', '积分'),
  players('KING_BATTLE_BET', '竞猜榜', '竞猜币'),
  players('KING_BATTLE_HOT', '人气榜', '人气'),
  players('GUARD_PLAYER', '个人榜', '功勋'),
  guilds('GUARD_CORPS', '帮派榜', '功勋'),
  players('FAMOUS_BOSS_PERSONAL', '个人榜', '积分'),
  guilds('FAMOUS_BOSS_CORPS', '帮派榜', '积分'),
  players('CORPS_BOSS', '个人榜', '伤害'),
  guilds('CORPS_BOSS_CORPS', '帮派榜', '伤害'),
  players('CORPS_TRIAL_BOSS', '伤害榜', '伤害'),
  guilds('CORPS_MATCH', '帮战榜', '积分'),
  players('ANSWERING_LITERARY', '诗词榜', '得分', '$V分'),
  players('ANSWERING_COMMON', '博闻榜', '得分', '$V分'),
  players('ANSWERING_MARTIAL_ARTS', '武学榜', '得分', '$V分'),
  players('ULTIMATE_LEARNING', '绝学榜', '星级', '$V星'),
  players('PET', '侠客榜', '星级', '$V星'),
]);
