import './BubbleRewardParser';
import './CurrencyRewardParser';
import './ExpRewardParser';
import './IconOutlineRewardParser';
import './IconRewardParser';
import './IntegralRewardParser';
import './ItemRewardParser';
import './TitleRewardParser';
import './VitalityParser';
// Prices and prizes of the tables ask these parsers.
import '../CostSOs';
import '../RewardSOs';
