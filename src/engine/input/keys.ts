import { CallList } from '../core/call-list';

/** Keys of a keyboard by the sign or name printed on them: "1", "Space", "F4". */
export class Keys {
  /** Also called again and again while a key is held. */
  readonly down = new CallList<[key: string]>();
  readonly up = new CallList<[key: string]>();
}

/** "Digit1" and "Numpad1" are both "1", on every country's keyboard. */
function nameOf(code: string): string {
  return code.replace(/^(Digit|Numpad|Key)(?=.$)/, '');
}

export function listenToKeys(keys: Keys): void {
  const isTyping = ({ target }: Event) =>
    (target as Partial<HTMLElement> | null)?.matches?.('input, textarea');
  addEventListener('keydown', (event) => {
    if (!isTyping(event)) keys.down.run(nameOf(event.code));
  });
  addEventListener('keyup', (event) => {
    if (!isTyping(event)) keys.up.run(nameOf(event.code));
  });
}
