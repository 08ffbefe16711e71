import {generateReportFileName} from './generateReportFileName';

it.each([
  {storeName: 'Esquina', reportType: 'balance', extension: 'xlsx', name: 'Esquina-balance-201226150405.xlsx'},
  {storeName: '24/7 "Ñandú"', reportType: 'pos', extension: 'pdf', name: '24_7 _Ñandú_-pos-201226150405.pdf'},
  {
    storeName: '100% Natural #2',
    reportType: 'balance',
    extension: 'pdf',
    name: '100_ Natural _2-balance-201226150405.pdf',
  },
  {storeName: '..\\..', reportType: 'pos', extension: 'pdf', name: '.._..-pos-201226150405.pdf'},
] as const)('names a report of $storeName "$name"', ({name, ...file}) => {
  expect(generateReportFileName({...file, date: new Date(2026, 11, 20, 15, 4, 5)})).toBe(name);
});
