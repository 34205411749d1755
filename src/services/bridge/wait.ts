/** Milliseconds after which an answer of the native app is no longer expected. */
export const answerTime = 180_000;
