import { LogicData } from '../../app/logic-data';
import { notice } from '../../app/notice';
import { JsonProperty, Serializable } from '../../app/serializer';
import type { EntryEnum } from '../config/jump-type';

/** The kind of game that unlocks an entry. */
export enum EntryCondition {
  Ghost = 0,
  IO = 1,
}

/** Which entries of the lobby are open, and the games that open them. */
@Serializable()
export class LobbyEntryData extends LogicData {
  static readonly ENTRY_UNLOCK = notice<[entry: EntryEnum]>('entry-unlock');

  @JsonProperty() ghost_game_count = 0;
  @JsonProperty() io_game_count = 0;
  /** Of the dial and of the tasks: 1 open, 0 locked. */
  @JsonProperty({ type: Number }) entry_states = [1, 1];
  readonly unlock_config = [
    { condition: EntryCondition.Ghost, value: 2 },
    { condition: EntryCondition.IO, value: 1 },
  ];
  /** The entry that the last check found. */
  curUnlockIndex = 0;

  constructor() {
    super();
    this.unSerializeList.push('unlock_config', 'curUnlockIndex');
  }

  /** An entry unlocks on the exact count. */
  checkUnlock(condition: EntryCondition, count: number): boolean {
    const index = this.unlock_config.findIndex(
      (unlock, i) => this.entry_states[i] === 0 && unlock.condition === condition && unlock.value === count,
    );
    if (index >= 0) this.curUnlockIndex = index;
    return index >= 0;
  }

  /** Whether there is an entry to unlock. */
  refreshEntryState(): boolean {
    const isUnlockedByIo = this.checkUnlock(EntryCondition.IO, this.io_game_count);
    return this.checkUnlock(EntryCondition.Ghost, this.ghost_game_count) || isUnlockedByIo;
  }

  trueUnlock(): void {
    this.entry_states[this.curUnlockIndex] = 1;
    this.changeProperty(LobbyEntryData.ENTRY_UNLOCK, this.curUnlockIndex);
  }
}
