export class ChatComponent {
  addChat(_line: string): void {}
}
