import { LogicData } from '../../../../app/logic-data';
import { notice } from '../../../../app/notice';

/** Announces the moments of hide-and-seek. The texts are the names of pictures in the Ghost atlas. */
export class GhostTipData extends LogicData {
  static readonly ADD_TIP = notice<[image: string, isBlocking: boolean]>('add-tip');

  static readonly GO_TO_HIDE = 'image_duoqilai';
  static readonly GHOSTKING_COME = 'image_tips_gwdc';
  static readonly Kill_ALL_GHOSTMINI = 'image_tips_jibais';
  static readonly GameOver = 'image_end';
  static readonly DECODE = 'image_midijiexiao';

  /** For the ghost king: how near the next mini is. */
  static readonly NO_GHOST_MINI = 'image_meiyouxiaogui';
  static readonly HAVE_GHOST_MINI = 'image_tips_sizhou';
  static readonly HAVE_GHOST_MINI_NEAR = 'image_tips_xgjiuzai';
  static readonly HAVE_GHOST_MINI_NOW = 'image_tips_xgjzyq';

  /** For a mini: how near the ghost king is. */
  static readonly HAVE_GHOST_KING = 'image_guiwangkaojin';
  static readonly HAVE_GHOST_KING_NEAR = 'image_guiwangzaifujn';
  static readonly HAVE_GHOST_KING_NOW = 'image_weixian';

  /** A tip about distance is shown at every fifth request. */
  static readonly TIP_INTERVAL = 5;

  addTip(image: string, isBlocking = false): void {
    this.changeProperty(GhostTipData.ADD_TIP, image, isBlocking);
    this.commit();
  }
}
