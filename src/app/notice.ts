declare const carried: unique symbol;

/** The name of a notification. Its type knows the arguments that the notification carries. */
export type Notice<Args extends unknown[] = []> = string & { readonly [carried]: Args };

/** Names a notification: `static readonly HP_CHANGE = notice<[hp: number]>('hp-change')`. */
export function notice<Args extends unknown[] = []>(name: string): Notice<Args> {
  return name as Notice<Args>;
}
