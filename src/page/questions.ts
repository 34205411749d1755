/** What the player is told when the game itself can't: its text and its button, in the languages' order. */
const questions = {
  line: [
    ['网络断了一下，小鬼们在等你。', '再试一次'],
    ['網路斷了一下，小鬼們在等你。', '再試一次'],
    ['The connection dropped. The ghosts are waiting for you.', 'Try again'],
  ],
  picture: [
    ['画面睡着了。重新打开就好，什么都不会丢。', '重新打开'],
    ['畫面睡著了。重新打開就好，什麼都不會丟。', '重新打開'],
    ['The picture fell asleep. Reopen the game: nothing is lost.', 'Reopen'],
  ],
  // the same for a player in a battle, or one whose browser doesn't save
  unsaved: [
    ['画面睡着了，重新打开才会醒。没存下的进度会丢。', '重新打开'],
    ['畫面睡著了，重新打開才會醒。沒存下的進度會丟。', '重新打開'],
    ['The picture fell asleep, and only reopening the game wakes it. What is not saved is lost.', 'Reopen'],
  ],
  browser: [
    ['这个浏览器画不出小鬼。更新一下，或者换个浏览器吧。', '再试一次'],
    ['這個瀏覽器畫不出小鬼。更新一下，或者換個瀏覽器吧。', '再試一次'],
    ["This browser can't draw the ghosts. Update it, or try another one.", 'Try again'],
  ],
} as const;

export type Question = keyof typeof questions;

const languages = ['zh_cn', 'zh_tw', 'en'];

/** The address may name the language, else the player has chosen one in the game; before that his browser tells. */
function findLanguage(): number {
  const asked = languages.indexOf(new URLSearchParams(location.search).get('lang') ?? '');
  if (asked >= 0) return asked;
  try {
    const chosen = Number(localStorage.getItem('languageData'));
    if (languages[chosen - 1]) return chosen - 1;
  } catch {
    // a browser that keeps nothing knows no choice
  }
  if (!/^zh/i.test(navigator.language)) return 2;
  return /tw|hk|mo|hant/i.test(navigator.language) ? 1 : 0;
}

let answer: Promise<void> | undefined;

/**
 * Resolves when the player presses the button, or when `settled` makes the question needless. Several may ask at once: one
 * answer serves them all.
 */
export function askPlayer(about: Question, settled?: Promise<unknown>): Promise<void> {
  answer ??= ask(about, settled).then(() => {
    answer = undefined;
  });
  return answer;
}

async function ask(about: Question, settled?: Promise<unknown>): Promise<void> {
  const box = document.getElementById('question')!;
  const [text, button] = box.children as unknown as [HTMLElement, HTMLButtonElement];
  [text.textContent, button.textContent] = questions[about][findLanguage()]!;
  box.hidden = false;
  window.gameShell?.hideSplash(); // the app's picture would lie over it
  await new Promise<void>((resolve) => {
    const goOn = () => resolve();
    button.onclick = goOn;
    if (about === 'line') addEventListener('online', goOn, { once: true });
    settled?.then(goOn, goOn);
  });
  box.hidden = true;
}
