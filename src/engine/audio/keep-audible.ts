import type { AudioPlayer } from './audio-player';

const touches = ['pointerup', 'touchend', 'keydown'] as const;

/**
 * Lets the sound begin with the first touch, pauses it while the game is out of sight and brings it back. Some phones
 * return from the background with a dead sound system that claims to run: a touch then opens a new one.
 */
export function keepAudible(audio: AudioPlayer, page: Window = window): void {
  let heardOnReturn: number | undefined;
  let returned = 0;
  const touch = () => {
    const isDead =
      heardOnReturn !== undefined && audio.heard === heardOnReturn && page.performance.now() - returned > 500;
    if (isDead) audio.renew();
    else audio.unlock();
    heardOnReturn = undefined;
  };
  for (const event of touches) page.addEventListener(event, touch, { capture: true, passive: true });
  page.document.addEventListener('visibilitychange', () => {
    if (page.document.hidden) return audio.sleep();
    audio.wake();
    heardOnReturn = audio.heard;
    returned = page.performance.now();
  });
}
