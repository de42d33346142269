import './BubbleRewardParser';
import './CurrencyRewardParser';
import './ExpRewardParser';
import './IconOutlineRewardParser';
import './IconRewardParser';
import './IntegralRewardParser';
import './ItemRewardParser';
import './TitleRewardParser';
import './VitalityParser';
// Loaded for the parsers that prices and prizes of the tables use.
import '../CostSOs';
import '../RewardSOs';
