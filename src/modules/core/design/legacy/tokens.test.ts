async function loadTokens(width: number, height: number) {
  jest.resetModules();
  const {Dimensions} = await import('react-native');
  jest.spyOn(Dimensions, 'get').mockReturnValue({width, height, scale: 3, fontScale: 1});
  return {...(await import('./appTheme')), ...(await import('./commonsTheme'))};
}

it('measures in shares of the window', async () => {
  const {TallimoTheme, Theme, theme} = await loadTokens(360, 800);

  expect(TallimoTheme.H.l10).toBeCloseTo(193.44);
  expect(TallimoTheme.H.s7).toBeCloseTo(60);
  expect(TallimoTheme.W.m11).toBeCloseTo(126);
  expect(TallimoTheme.FONT_SIZE.m).toBeCloseTo(15.84);
  expect(theme.TallimoTheme.FONT_SIZE.m).toBeCloseTo(15.12);
  expect(Theme.FONT_SIZE.m).toBeCloseTo(21.6);
  expect(Theme.SPACING_H.m).toBeCloseTo(16);
});

it('stays as large as on a phone in a wide window', async () => {
  const {TallimoTheme} = await loadTokens(1920, 1080);

  expect(TallimoTheme.FONT_SIZE.m).toBeLessThan(20);
  expect(TallimoTheme.HEIGHT.l).toBeLessThan(35);
});
