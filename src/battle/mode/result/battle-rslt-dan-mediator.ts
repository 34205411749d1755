/*
 * Draws the badge as it stood before the fight, because the records already hold the new standing,
 * and catches up once ADD_STAR or ADD_DAN arrives. Both notices end in `light`, which puts the
 * landing into the system's queue, so that stars land one after another. `stars` has to hold the
 * nodes that `ResetDanView` laid last.
 */
import { ExternalCtrlAction } from '../../../app/actions';
import { BaseMediator } from '../../../app/base-mediator';
import { GetLangStr } from '../../../app/language';
import { TextMediator } from '../../../app/text-mediator';
import { ConfigData } from '../../../data/config/config-data';
import type { ViewOf } from '../../../engine/ui';
import type { BattleRsltSystem } from './battle-rslt-system';
import { BattleRsltUIData } from './battle-rslt-ui-data';
import { layStars, type Standing, type Star } from './dan-stars';

/** The badge of the player's dan, with the stars that he has won. */
export class BattleRsltDanMediator extends BaseMediator<BattleRsltSystem> {
  private stars: Star[] = [];

  constructor(
    private readonly view: ViewOf<'BattleResult/BattleRsltDan'>,
    /** Before the fight. */
    private readonly before: Standing,
  ) {
    super();
  }

  override doInit(): Promise<void> {
    this.listen(this.systemData, BattleRsltUIData.ADD_STAR, this.AddStar);
    this.listen(this.systemData, BattleRsltUIData.ADD_DAN, this.AddDan);
    this.ResetDanView(this.before);
    return super.doInit();
  }

  private ResetDanView(standing: Standing): void {
    const { danIcon_img, dan_txt, danstar_box } = this.view;
    const { Icon, Name } = ConfigData.danConfigs.get(standing.Dan)!;
    // `layStars` only adds to the box, so the stars of the former dan have to go first.
    danstar_box.destroyChildren();
    danIcon_img.skin = this.app.assetSystem.LoadDanIconAsset(Icon);
    TextMediator.setHtmlStyle(dan_txt, false, 1, '#000000', 'left');
    dan_txt.text = GetLangStr(Name);
    dan_txt.x = danstar_box.x - dan_txt.contentWidth / 2;
    this.stars = layStars(danstar_box, standing);
  }

  private AddStar(): void {
    // The new star is counted already, so the total names it: going from 1 to 2 lights `stars[1]`.
    this.light(this.app.appData.userInfo.DanStar);
  }

  private AddDan(): void {
    this.ResetDanView(this.app.appData.userInfo);
    // `UpgradeStar` enters a new dan with `DanStar` at 1, hence the first star.
    this.light(1);
  }

  /** Lets a star, counted from 1, land; what follows waits for it. */
  private light(count: number): void {
    const star = this.stars[count - 1]!;
    const landing = new ExternalCtrlAction(this, () => {
      star.danStar_img.gray = false;
      star.addAni.play();
    });
    // Without this the action would not be told that the star has landed.
    star.addAni.once('complete', this, () => landing.SetComplete());
    this.system.AddAction2Queue(landing);
  }
}
