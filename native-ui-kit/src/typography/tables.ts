/** The names under which the app's font faces are registered. */
export enum FontTypes {
  Regular = 'NunitoSans-Regular',
  Bold = 'NunitoSans-Bold',
  Roboto = 'Roboto',
  Roboto700 = 'Roboto-Bold',
  Roboto900 = 'Roboto-Black',
  NunitoLight = 'NunitoSans-Light',
  NunitoSemiBold = 'NunitoSans-SemiBold',
}

export enum TypographyFontWeight {
  Normal = '400',
  Title = '700',
  Bold = '800',
}

export enum TypographySizes {
  xxxl = 'xxxl',
  xxl = 'xxl',
  xl = 'xl',
  l = 'l',
  m = 'm',
  s = 's',
  xs = 'xs',
  xxs = 'xxs',
}
