/** Each gives a gift once on a device; that it was used stands in the storage under the code itself. */
export const exchanges = [
  { code: 'qe314', boxId: 1040, cpsKey: '920002' },
  { code: 'qe529', boxId: 1041, cpsKey: '920003' },
  { code: 'qe807', boxId: 1042, cpsKey: '920004' },
] as const;
