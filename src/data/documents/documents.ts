import {COUNTRIES} from '@/modules/core/tables/countries';

/** A document type, bank or kind of bank account. */
export interface Choice {
  id: number;
  name: string;
}

type Choices = [id: number, name: string][];

const byCountry = (table: [countryId: number, choices: Choices][]): ReadonlyMap<number, readonly Choice[]> =>
  new Map(table.map(([countryId, choices]) => [countryId, choices.map(([id, name]) => ({id, name}))]));

/** The identity documents of people, by country id and in the order in which they are offered. */
export const documentTypesMap = byCountry([
  [1, [
    [1, 'Cédula de Ciudadanía'],
    [2, 'Cédula de Extranjeria'],
    [6, 'Número de Identificación Tributaria (NIT)'],
    [63, 'Persona Expuesta Políticamente (PEP)'],
    [3, 'Otro'],
  ]],
  [2, [[4, 'CURP'], [7, 'RFC'], [5, 'Otro']]],
  [3, [[8, 'DNI'], [9, 'CUIT'], [10, 'Otro']]],
  [4, [[11, 'DNI'], [12, 'CI'], [13, 'RUC'], [14, 'Otro']]],
  [5, [[15, 'CI'], [16, 'RIF'], [17, 'Otro']]],
  [6, [[18, 'CI'], [19, 'CIE'], [20, 'RUT'], [21, 'Otro']]],
  [7, [[22, 'DPI'], [23, 'RTU'], [24, 'Otro']]],
  [8, [[25, 'CC'], [26, 'CI'], [27, 'RUC'], [28, 'Otro']]],
  [9, [[29, 'CI'], [30, 'CIE'], [31, 'NIT '], [32, 'Otro']]],
  [10, [[33, 'CURP'], [34, 'RFC'], [35, 'Otro']]],
  [11, [[36, 'CIE'], [37, 'RNC'], [38, 'Otro']]],
  [12, [[39, 'CI'], [40, 'CIE'], [41, 'RUC'], [42, 'Otro']]],
  [13, [[43, 'CI'], [44, 'RUT'], [45, 'Otro']]],
  [14, [[46, 'DUI'], [47, 'NIT'], [48, 'Otro']]],
  [15, [[49, 'CI'], [50, 'RUC'], [51, 'Otro']]],
  [16, [[52, 'CIP'], [53, 'RUC'], [54, 'Otro']]],
  [17, [[55, 'CI'], [56, 'CR'], [57, 'CJ'], [58, 'Otro']]],
  [18, [[59, 'CPF'], [60, 'RNE'], [61, 'CNPJ'], [62, 'Outro']]],
  [19, [[67, 'SSN'], [75, 'DL'], [76, 'GC'], [77, 'EAD'], [78, 'Pasaporte'], [79, 'EIN'], [80, 'Otro']]],
  [20, [
    [81, 'DNI'],
    [82, 'NIF'],
    [83, 'CIF'],
    [84, 'NIE'],
    [85, 'Pasaporte'],
    [86, 'Tarjeta de Residencia'],
    [87, 'Otro'],
  ]],
  [21, [
    [88, 'Cartão de Cidadão'],
    [89, 'BI'],
    [90, 'NIF'],
    [91, 'Autorização de Residência'],
    [92, 'Passaporte'],
    [93, 'Outro'],
  ]],
  [23, [[99, 'BI'], [100, 'Passaporte'], [101, 'DR'], [102, 'NUIT'], [103, 'Outro']]],
  [22, [[94, 'BI'], [95, 'Passaporte'], [96, 'Cartão de Residente'], [97, 'NIF'], [98, 'Outro']]],
]);

const {MÉXICO, VENEZUELA, CHILE, GUATEMALA, NICARAGUA, PANAMÁ, BRASIL} = COUNTRIES;
const {ESTADOS_UNIDOS, ESPANA, PORTUGAL, ANGOLA, MOZAMBIQUE} = COUNTRIES;
const withLetters: (number | undefined)[] = [
  ...[MÉXICO, VENEZUELA, CHILE, GUATEMALA, NICARAGUA, PANAMÁ, BRASIL],
  ...[ESTADOS_UNIDOS, ESPANA, PORTUGAL, ANGOLA, MOZAMBIQUE],
];

/** Whether there are letters in the numbers of a country's documents, such as Mexico's RFC. */
export const haveDocumentsLetters = (countryId?: number) => withLetters.includes(countryId);

/** The tax document of a business, one for each country id. */
export const storeDocumentTypesMap = byCountry([
  [1, [[1, 'NIT']]],
  [2, [[2, 'RFC']]],
  [3, [[3, 'CUIT']]],
  [4, [[4, 'RUC']]],
  [5, [[5, 'RIF']]],
  [6, [[6, 'RUT']]],
  [7, [[7, 'RTU']]],
  [8, [[8, 'RUC']]],
  [9, [[9, 'NIT']]],
  [10, [[10, 'RNC']]],
  [11, [[11, 'RTN']]],
  [12, [[12, 'RUC']]],
  [13, [[13, 'RUT']]],
  [14, [[14, 'NIT']]],
  [15, [[15, 'RUC']]],
  [16, [[16, 'RUC']]],
  [17, [[17, 'CJ']]],
  [18, [[18, 'CNPJ']]],
  [19, [[1, 'SSN']]],
  [20, [[1, 'DNI']]],
  [21, [[1, 'Cartão de Cidadão']]],
  [22, [[1, 'BI']]],
  [23, [[1, 'BI']]],
]);

const colombianBanks = [
  'ASOPAGOS S.A.S',
  'BANCO AGRARIO',
  'BANCO AV VILLAS',
  'BANCO CAJA SOCIAL BCSC SA',
  'BANCO COOPERATIVO COOPCENTRAL',
  'BANCO CREDIFINANCIERA SA.',
  'BANCO DAVIVIENDA SA',
  'BANCO DE BOGOTA',
  'BANCO DE LAS MICROFINANZAS - BANCAMIA S.A.',
  'BANCO DE OCCIDENTE',
  'BANCO FALABELLA S.A.',
  'BANCO FINANDINA S.A.',
  'BANCO GNB SUDAMERIS',
  'BANCO J.P. MORGAN COLOMBIA S.A.',
  'BANCO MUNDO MUJER',
  'BANCO PICHINCHA',
  'BANCO POPULAR',
  'BANCO SANTANDER DE NEGOCIOS COLOMBIA S.A',
  'BANCO SERFINANZA S.A',
  'BANCO W S.A.',
  'BANCOLDEX S.A.',
  'BANCOLOMBIA',
  'BANCOOMEVA',
  'BBVA COLOMBIA',
  'CITIBANK',
  'COLTEFINANCIERA S.A',
  'CONFIAR COOPERATIVA FINANCIERA',
  'COOFINEP COOPERATIVA FINANCIERA',
  'COOPERATIVA FINANCIERA DE ANTIOQUIA',
  'COOTRAFA COOPERATIVA FINANCIERA',
  'DAVIPLATA',
  'FINANCIERA JURISCOOP S.A. COMPAÑIA DE FINANCIAMIENTO',
  'GIROS Y FINANZAS CF',
  'IRIS',
  'ITAU',
  'ITAU antes Corpbanca',
  'MIBANCO S.A.',
  'NEQUI',
  'RAPPIPAY',
  'SCOTIABANK COLPATRIA S.A',
];

export const banksMap = byCountry([[1, colombianBanks.map((name, index) => [index + 1, name])]]);
