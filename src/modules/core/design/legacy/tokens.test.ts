/**
 * Checks the token sizes for a given window. The tokens are worked out while their modules load,
 * so `loadTokens` first clears the module registry, then fakes the window and only then requires
 * them. The fake has to be set on the `react-native` loaded after the reset, since the tokens read
 * that copy.
 */
function loadTokens(width: number, height: number) {
  jest.resetModules();
  const {Dimensions} = jest.requireActual<typeof import('react-native')>('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({width, height, scale: 3, fontScale: 1});
  return {
    ...jest.requireActual<typeof import('./appTheme')>('./appTheme'),
    ...jest.requireActual<typeof import('./commons/theme')>('./commons/theme'),
  };
}

it('measures in shares of the window', () => {
  const {TallimoTheme, Theme, theme} = loadTokens(360, 800);

  expect(TallimoTheme.H.l10).toBeCloseTo(193.44);
  expect(TallimoTheme.H.s7).toBeCloseTo(60);
  expect(TallimoTheme.W.m11).toBeCloseTo(126);
  // 360 * 0.044.
  expect(TallimoTheme.FONT_SIZE.m).toBeCloseTo(15.84);
  expect(theme.TallimoTheme.FONT_SIZE.m).toBeCloseTo(15.12);
  expect(Theme.FONT_SIZE.m).toBeCloseTo(21.6);
  expect(Theme.SPACING_H.m).toBeCloseTo(16);
});

it('measures a wide window as a phone of 390 by 844', () => {
  const {TallimoTheme} = loadTokens(1920, 1080);

  // 390 * 0.044; the real width would give 84.48.
  expect(TallimoTheme.FONT_SIZE.m).toBeCloseTo(17.16);
  expect(TallimoTheme.HEIGHT.l).toBeCloseTo(31.4);
});
