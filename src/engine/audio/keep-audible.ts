import type { AudioPlayer } from './audio-player';

const touches = ['pointerup', 'touchend', 'keydown'] as const;

/** Lets the sound begin with the first touch, pauses it while the game is out of sight and brings it back. */
export function keepAudible(audio: AudioPlayer, page: Window = window): void {
  for (const event of touches) {
    page.addEventListener(event, () => audio.unlock(), { capture: true, passive: true });
  }
  page.document.addEventListener('visibilitychange', () => {
    if (page.document.hidden) audio.sleep('hidden');
    else audio.wake('hidden');
  });
}
