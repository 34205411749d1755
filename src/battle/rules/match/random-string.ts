import { GetLangStr } from '../../../app/language';
import { GetRandomInList } from '../../../app/utils/random';
import { ConfigData } from '../../../data/config/config-data';

export const RandomString = {
  /** A name for a computer player. Two may have the same. */
  GetRandomName(): string {
    return GetLangStr(GetRandomInList(ConfigData.NameConfigs)?.Name ?? '');
  },
};
