import type { Stage, UINode } from '../ui';

/** Some browsers count the wheel in lines: the page's pixels to one of them. */
const wheelLine = 32;

/** Whether a press there does something. */
function answers(node: UINode | null): boolean {
  for (let at = node; at?.parent; at = at.parent) if (at.hears('click') || at.hears('down')) return true;
  return false;
}

/** Hands fingers and the mouse on the canvas to the stage. They stay with the game until they are lifted. */
export function listenToTouches(canvas: HTMLCanvasElement, stage: Stage): void {
  const { touches } = stage;
  let frame = canvas.getBoundingClientRect();
  const placeOf = (event: MouseEvent) => {
    const before = frame;
    frame = canvas.getBoundingClientRect();
    const { left, top, width } = frame;
    if (left !== before.left || top !== before.top || width !== before.width) touches.shift();
    const size = stage.width / width;
    return { x: (event.clientX - left) * size, y: (event.clientY - top) * size, size };
  };
  const report = (event: PointerEvent, tell: 'press' | 'move' | 'release') => {
    const { x, y } = placeOf(event);
    touches[tell](event.pointerId, x, y);
  };
  const press = (event: PointerEvent) => {
    canvas.setPointerCapture(event.pointerId);
    report(event, 'press');
  };
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button === 0) press(event);
  });
  canvas.addEventListener('pointermove', (event) => {
    // while another button of the mouse is held, the first one goes down and up in a move
    if (event.button === 0) {
      if (event.buttons & 1) press(event);
      else report(event, 'release');
    }
    report(event, 'move');
    if (event.pointerType !== 'mouse') return;
    const { x, y } = placeOf(event);
    canvas.style.cursor = answers(stage.pick(x, y)) ? 'pointer' : '';
  });
  canvas.addEventListener('pointerup', (event) => report(event, 'release'));
  // after a release this finds no touch any more
  canvas.addEventListener('lostpointercapture', (event) => touches.lose(event.pointerId));
  canvas.addEventListener(
    'wheel',
    (event) => {
      if (event.ctrlKey) return; // it zooms the page
      const { x, y, size } = placeOf(event);
      const unit = size * (event.deltaMode === WheelEvent.DOM_DELTA_PIXEL ? 1 : wheelLine);
      // a page that holds the game in a frame would scroll as well
      if (touches.wheel(x, y, event.deltaX * unit, event.deltaY * unit)) event.preventDefault();
    },
    { passive: false },
  );
  // Safari on phones would leave the page after a swipe from its edge, and show a magnifying glass after a double tap
  canvas.addEventListener(
    'touchstart',
    (event) => {
      // a touch beside a field leaves it
      if (!(document.activeElement instanceof HTMLInputElement)) event.preventDefault();
    },
    { passive: false },
  );
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) touches.loseAll();
  });
}
