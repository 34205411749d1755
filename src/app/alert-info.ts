/** One alert: what it says, which buttons it has and who hears the answer. */
export class AlertInfo {
  /** With a close button and a confirm button, or with the confirm button alone. */
  static readonly NORMAL = 0;
  static readonly CONFIRM = 1;
  /** Answers: the close button, the confirm button. */
  static readonly NO = 0;
  static readonly YES = 1;

  readonly noVisible: boolean;
  readonly yesVisible: boolean;
  readonly confirmVisible: boolean;

  constructor(
    readonly content: string,
    type: number,
    readonly callBack: (answer: number) => void,
  ) {
    this.noVisible = type === AlertInfo.NORMAL;
    this.yesVisible = type === AlertInfo.NORMAL;
    this.confirmVisible = type === AlertInfo.CONFIRM;
  }
}
