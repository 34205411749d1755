export class CampComponent {
  reset(): void {}
}
