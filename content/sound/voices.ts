/** Sounds made from nothing but numbers: tones, wind, knocks, growls. */
import { rate } from './samples';

export interface Voice {
  seconds: number;
  /** Begins anew; the result gives the sound at a time in seconds, asked for once for each sample. */
  start(): (time: number) => number;
}

const turn = Math.PI * 2;
const fall = (time: number, half: number) => 2 ** (-time / half);
const rise = (time: number, seconds: number) => Math.min(1, time / seconds);
const saw = (phase: number) => 2 * (phase - Math.floor(phase + 0.5));

const shapes = {
  sine: (phase: number) => Math.sin(turn * phase),
  triangle: (phase: number) => 1 - 4 * Math.abs(phase - Math.floor(phase + 0.5)),
  saw: (phase: number) => saw(phase) * 0.6,
};

/** The same hiss each time. */
function hiss(): () => number {
  let state = 1;
  return () => {
    state = (Math.imul(state, 1664525) + 1013904223) | 0;
    return state / 2 ** 31;
  };
}

/** Takes away what lies above a pitch. */
function lowPass(): (value: number, pitch: number) => number {
  let last = 0;
  return (value, pitch) => {
    last += (1 - Math.exp((-turn * pitch) / rate)) * (value - last);
    return last;
  };
}

interface ToneLook {
  shape?: keyof typeof shapes;
  /** Part of the pitch by which it trembles. */
  wobble?: number;
  /** Trembles a second. */
  speed?: number;
}

/** Slides from one pitch to another and fades. */
export const tone = (
  from: number,
  to: number,
  seconds: number,
  { shape = 'sine', wobble = 0, speed = 14 }: ToneLook = {},
): Voice => ({
  seconds,
  start() {
    let phase = 0;
    return (time) => {
      const part = time / seconds;
      phase += (from * (to / from) ** part * (1 + wobble * Math.sin(turn * speed * time))) / rate;
      return shapes[shape](phase) * rise(time, 0.004) * (1 - part) ** 1.4;
    };
  },
});

/** Wind from one pitch to another, loudest after the part `swell` of its time. */
export const wind = (from: number, to: number, seconds: number, swell = 0.4): Voice => ({
  seconds,
  start() {
    const noise = hiss();
    const [first, second, low] = [lowPass(), lowPass(), lowPass()];
    return (time) => {
      const part = time / seconds;
      const pitch = from * (to / from) ** part;
      const blown = second(first(noise(), pitch), pitch);
      const strength = part < swell ? part / swell : ((1 - part) / (1 - swell)) ** 1.5;
      return (blown - low(blown, pitch * 0.35)) * 3 * strength;
    };
  },
});

/** A blow on something soft and heavy. */
export const thump = (pitch: number, seconds = 0.25): Voice => ({
  seconds,
  start() {
    let phase = 0;
    return (time) => {
      phase += (pitch + pitch * 3 * fall(time, 0.012)) / rate;
      return Math.sin(turn * phase) * fall(time, seconds * 0.25);
    };
  },
});

/** A blow on wood. */
export const knock = (pitch: number): Voice => ({
  seconds: 0.09,
  start: () => (time) =>
    (Math.sin(turn * pitch * time) + 0.5 * Math.sin(turn * pitch * 1.51 * time)) * fall(time, 0.011),
});

/** Glass and small metal. */
export const ring = (pitch: number, seconds = 0.6, bright = 1): Voice => ({
  seconds,
  start: () => (time) => {
    const shimmer = bright * 1.7 * fall(time, 0.09) * Math.sin(turn * pitch * 3.51 * time);
    return rise(time, 0.002) * Math.sin(turn * pitch * time + shimmer) * fall(time, seconds * 0.28);
  },
});

/** A string that is let go. */
export const twang = (pitch: number, seconds = 0.4): Voice => ({
  seconds,
  start() {
    const noise = hiss();
    const string = Float32Array.from({ length: Math.round(rate / pitch) }, noise);
    let place = 0;
    return () => {
      const next = (place + 1) % string.length;
      const value = string[place]!;
      string[place] = (value + string[next]!) * 0.4965;
      place = next;
      return value * 1.5;
    };
  },
});

/** Many small cracks: fire, ice, sticks in a cup. */
export const crackle = (seconds: number, eachSecond: number, pitch = 3000): Voice => ({
  seconds,
  start() {
    const noise = hiss();
    const soft = lowPass();
    let strength = 0;
    return (time) => {
      if (Math.abs(noise()) < eachSecond / rate) strength = 0.4 + 0.6 * Math.abs(noise());
      strength *= 0.994;
      return soft(noise() * strength, pitch) * 3 * (1 - time / seconds) ** 0.6;
    };
  },
});

/** A ghost calls: "whoo". */
export const whoo = (pitch: number, seconds: number): Voice => ({
  seconds,
  start() {
    let phase = 0;
    return (time) => {
      const bow = Math.sin((Math.PI * time) / seconds);
      phase += (pitch * (0.75 + 0.6 * bow ** 1.2) * (1 + 0.025 * Math.sin(turn * 6 * time))) / rate;
      return (Math.sin(turn * phase) + 0.25 * Math.sin(turn * 2 * phase)) * bow ** 0.7;
    };
  },
});

/** A great throat. */
export const growl = (pitch: number, seconds: number): Voice => ({
  seconds,
  start() {
    const noise = hiss();
    const mouth = lowPass();
    let phase = 0;
    return (time) => {
      const part = time / seconds;
      phase += (pitch * (1.3 - 0.5 * part) * (1 + 0.09 * noise() + 0.05 * Math.sin(turn * 27 * time))) / rate;
      const open = 1400 * Math.sin(Math.PI * Math.min(1, part * 1.2 + 0.08)) + 200;
      return (
        mouth(saw(phase) + 0.6 * saw(phase * 1.5) + noise() * 0.5, open) * Math.sin(Math.PI * part) ** 0.5
      );
    };
  },
});
