interface Pressing {
  /** In decibels: what is louder is pressed together. */
  threshold: number;
  /** Decibels above it that leave one. */
  ratio: number;
  /** Seconds until it takes hold. */
  attack: number;
  /** Seconds until it lets go. */
  release: number;
  /** Decibels by which all of it gets louder afterwards. */
  gain: number;
}

/** Evens out what goes in, on its way to `next`. */
export function compressor(
  context: BaseAudioContext,
  { gain, ...pressing }: Pressing,
  next: AudioNode,
): AudioNode {
  const node = new DynamicsCompressorNode(context, { knee: 0, ...pressing });
  // by themselves, browsers give back 60 % of what the loudest tone loses
  const givenBack = -0.6 * pressing.threshold * (1 - 1 / pressing.ratio);
  const level = new GainNode(context, { gain: 10 ** ((gain - givenBack) / 20) });
  node.connect(level).connect(next);
  return node;
}
