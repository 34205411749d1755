/** The first night. */
import { texts } from './words';

/**
 * Holds the words of the guided first games, one row per key with simplified Chinese, traditional
 * Chinese and English. The <br> marks in TextDelayShow_Info set the line breaks of each language
 * separately: the Chinese breaks once, the English twice. No row here has a placeholder, so each
 * text is shown as it stands.
 */
export default texts(`
Guide_Skip | 跳过引导 | 跳過引導 | Skip
Guide_StartGame | 点这里，开始鬼生第一夜 | 點這裡，開始鬼生第一夜 | Tap here. Your first night!
Guide_StartChallenge | 准备好了就点开始 | 準備好了就點開始 | Ready? Tap Start!
Guide_MoveToHide | 拖动摇杆，快躲起来！ | 拖動搖桿，快躲起來！ | Drag to run. Hide!
Guide_RotateCamera | 左右滑动，看看四周 | 左右滑動，看看四周 | Swipe to look around
Guide_Transform | 变成家具，谁也认不出你 | 變成家具，誰也認不出你 | Pose as furniture!
Guide_UseObserve | 点这里，偷看鬼王在哪 | 點這裡，偷看鬼王在哪 | Spy on the king!
Guide_SecondGame | 躲够了？去试炼出出气！ | 躲夠了？去試煉出出氣！ | Enough hiding. Fight!
Guide_SelectSkill | 别挑了，全都要！ | 別挑了，全都要！ | Why choose? Take all!
Guide_Attack | 点这里攻击 | 點這裡攻擊 | Tap to attack
Guide_UseSkill | 放技能！ | 放技能！ | Use a skill!
Guide_BuyWeapon | 买一把武器 | 買一把武器 | Buy a weapon
Guide_MergeWeapon | 拖到一起，合成更强的 | 拖到一起，合成更強的 | Drag one onto the other!
Guide_RebirthGame_2 | 鬼射手有新弓啦，继续冒险！ | 鬼射手有新弓啦，繼續冒險！ | Your archer got a bow! Quest time!
TextDelayShow_Info | 被鬼王抓到，<br>洗碗一百年！ | 被鬼王抓到，<br>洗碗一百年！ | Get caught?<br>100 years<br>of dishes!
TextDelayShow_close | 我才不洗碗 | 我才不洗碗 | Not the dishes!
`);
