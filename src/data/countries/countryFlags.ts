import type {ImageSourcePropType} from 'react-native';

/** The flag of each country id. */
export const CountriesFlagMap: Record<number, ImageSourcePropType | undefined> = {
  1: require('./flags/co.png'),
  2: require('./flags/mx.png'),
  3: require('./flags/ar.png'),
  4: require('./flags/pe.png'),
  5: require('./flags/ve.png'),
  6: require('./flags/cl.png'),
  7: require('./flags/gt.png'),
  8: require('./flags/ec.png'),
  9: require('./flags/bo.png'),
  10: require('./flags/do.png'),
  11: require('./flags/hn.png'),
  12: require('./flags/py.png'),
  13: require('./flags/uy.png'),
  14: require('./flags/sv.png'),
  15: require('./flags/ni.png'),
  16: require('./flags/pa.png'),
  17: require('./flags/cr.png'),
  18: require('./flags/br.png'),
  19: require('./flags/us.png'),
  20: require('./flags/es.png'),
  21: require('./flags/pt.png'),
  22: require('./flags/ao.png'),
  23: require('./flags/mz.png'),
};
