import type { Stage } from '../ui';

/** Hands fingers and the mouse on the canvas to the stage. They stay with the game until they are lifted. */
export function listenToTouches(canvas: HTMLCanvasElement, stage: Stage): void {
  const { touches } = stage;
  const report = (event: PointerEvent, tell: 'press' | 'move' | 'release') => {
    const { left, top, width } = canvas.getBoundingClientRect();
    const size = stage.width / width;
    touches[tell](event.pointerId, (event.clientX - left) * size, (event.clientY - top) * size);
  };
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    report(event, 'press');
  });
  canvas.addEventListener('pointermove', (event) => report(event, 'move'));
  canvas.addEventListener('pointerup', (event) => report(event, 'release'));
  // after a release this finds no touch any more
  canvas.addEventListener('lostpointercapture', (event) => touches.lose(event.pointerId));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) touches.loseAll();
  });
}
