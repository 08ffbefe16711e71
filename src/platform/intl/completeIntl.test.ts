import {execFileSync} from 'node:child_process';

/** Runs in an engine of its own, since this one needs its classes. */
const inEngineWithout = (missing: string[], lines: string) =>
  execFileSync(process.execPath, ['--import', 'tsx', '--eval', script(missing, lines)], {encoding: 'utf8'});

const script = (missing: string[], lines: string) => `
  const {NumberFormat, Locale} = Intl;
  for (const name of ${JSON.stringify(missing)}) delete Intl[name];
  require('./src/platform/intl/completeIntl.ts').completeIntl();
  console.log(JSON.stringify(${lines}));
`;

it('gives an engine the classes that it lacks', () => {
  const answers = inEngineWithout(
    ['Locale', 'PluralRules'],
    `{
      forms: ['es-CO', 'pt-BR', 'en'].map((locale) => [0, 1, 2].map((count) => new Intl.PluralRules(locale).select(count))),
      region: new Intl.Locale('pt-BR').region,
      isNumberFormatKept: Intl.NumberFormat === NumberFormat,
    }`,
  );
  expect(JSON.parse(answers)).toEqual({
    region: 'BR',
    forms: [
      ['other', 'one', 'other'],
      ['one', 'one', 'other'],
      ['other', 'one', 'other'],
    ],
    isNumberFormatKept: true,
  });
});

it('leaves the classes that an engine has', () => {
  expect(inEngineWithout([], 'Intl.Locale === Locale')).toBe('true\n');
});
