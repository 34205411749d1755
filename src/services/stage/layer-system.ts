import { engine } from '../../engine';
import { Box, openWindow, UINode } from '../../engine/ui';

/** Covers the whole stage and lets touches through wherever it is empty. */
export class BaseLayer extends Box {
  constructor() {
    super();
    Object.assign(this, { left: 0, right: 0, top: 0, bottom: 0, touch: 'through' });
  }
}

/** Milliseconds in which the picture of a full screen fades, that of a window, and all that lies over a battle. */
const fadeTime = { screen: 250, window: 120, signs: 400 };

/** Keeps everything on the 2D stage in its drawing order, whenever it was opened. */
export class LayerSystem {
  private readonly sprite3D = new BaseLayer();
  private readonly back = new BaseLayer();
  private readonly base = new BaseLayer();
  private readonly module = new BaseLayer();
  private readonly top = new BaseLayer();
  private readonly guide = new BaseLayer();
  /** Unseen, and over all else. */
  private readonly mask = Object.assign(new BaseLayer(), { touch: 'on', visible: false });

  constructor() {
    const { stage } = engine;
    stage.addChildren(this.sprite3D, this.back, this.base, this.module, this.top, this.guide, this.mask);
    this.mask.on('click', this, (touch) => touch.stop());
    this.guide.addChild(stage.dialogs);
    stage.dialogs.zOrder = 1; // an alert can be read over all else
  }

  /** What follows things in the battle: hit points, damage numbers, arrows. */
  addTo3DSpriteLayer(node: UINode): void {
    this.sprite3D.addChild(node);
  }

  /** The main views of the lobby and of a battle. */
  addToBackLayer(node: UINode): void {
    this.back.addChild(node);
  }

  addToBaseLayer(node: UINode): void {
    this.base.addChild(node);
  }

  /** The screens that open over the main view. */
  addToModuleLayer(node: UINode): void {
    this.open(node, this.module);
  }

  /** Pop-ups over screens, and the loading screen. */
  addToTopLayer(node: UINode): void {
    this.open(node, this.top);
  }

  private open(node: UINode, layer: BaseLayer): void {
    layer.addChild(node);
    const window = node.find('window');
    if (window) openWindow(node, window);
  }

  /** Destroys a screen that its player has closed; a window fades while he can already press what lies beneath. */
  close(screen: UINode): void {
    if (screen.find('window')) void this.dissolve(screen, fadeTime.window).then(() => screen.destroy());
    else screen.destroy();
  }

  /** Takes a screen off at once; only its picture is still there for a moment, and fades. */
  async dissolve(screen: UINode, time = fadeTime.screen): Promise<void> {
    if (!screen.parent) return;
    screen.removeSelf();
    const picture = Object.assign(new UINode(), { touch: 'off' });
    picture.display.addChild(screen.display);
    this.top.addChild(picture);
    await engine.tweens.to(picture, { alpha: 0 }, time).done;
    picture.display.removeChildren();
    picture.destroy();
  }

  addToGuideLayer(node: UINode): void {
    this.guide.addChild(node);
  }

  /** Takes everything off the battle that lies over it, but for pop-ups, or brings it back. */
  showBattleAlone(isAlone: boolean): void {
    for (const layer of [this.sprite3D, this.back, this.base]) {
      layer.touch = isAlone ? 'off' : 'through';
      engine.tweens.clear(layer);
      engine.tweens.to(layer, { alpha: isAlone ? 0 : 1 }, fadeTime.signs);
    }
  }

  /** Whether nothing takes a press. */
  get isMasked(): boolean {
    return this.mask.visible;
  }

  showGlobalMask(): void {
    this.mask.visible = true;
  }

  hideGlobalMask(): void {
    this.mask.visible = false;
  }
}

declare module '../../app/services' {
  interface Services {
    layerSystem: LayerSystem;
  }
}
