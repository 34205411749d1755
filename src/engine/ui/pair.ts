/** Pictures of switches come in pairs, as "toggle_off.png" and "toggle_on.png". */
export function pictureOfPair(skin: string, isOn: boolean): string {
  return skin.replace(/_(on|off)(?=\.\w+$)/, isOn ? '_on' : '_off');
}
