/** Scene path to the type of its view. The screens' build adds an entry for each scene by declaration merging. */
// biome-ignore lint/suspicious/noEmptyInterface: it is filled elsewhere
export interface ViewMap {}
