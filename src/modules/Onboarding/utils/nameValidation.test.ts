import '@/modules/core/language/addSignedInTexts';
import {i18n} from '@/modules/core/language/i18n';
import {nameValidation, validateStoreTypeInput} from './nameValidation';

const t = i18n.getFixedT('es', 'translation', 'onboarding');
const TOO_SHORT = 'Agrega mínimo 3 caracteres';
const TOO_LONG = 'Ingresa máximo 100 caracteres';
const MISSING = 'Este campo es obligatorio';
const SPECIAL = 'No se permiten caracteres especiales';

it.each([
  {text: 'Muñoz Agüero', name: undefined, storeType: undefined},
  {text: 'Pão de Açúcar', name: undefined, storeType: undefined},
  {text: 'Kovačević', name: undefined, storeType: undefined},
  {text: "D'Angelo D’Angelo", name: undefined, storeType: SPECIAL},
  {text: 'Tienda No. 2', name: undefined, storeType: SPECIAL},
  {text: 'Pan & vino', name: SPECIAL, storeType: SPECIAL},
  {text: 'Pan-vino', name: SPECIAL, storeType: SPECIAL},
  {text: '', name: TOO_SHORT, storeType: MISSING},
  {text: '   ', name: MISSING, storeType: MISSING},
  {text: 'Al', name: TOO_SHORT, storeType: TOO_SHORT},
  {text: 'a'.repeat(100), name: undefined, storeType: undefined},
  {text: 'a'.repeat(101), name: TOO_LONG, storeType: TOO_LONG},
])('judges "$text" as a name and as a store type', ({text, name, storeType}) => {
  expect(nameValidation(text, t)).toBe(name);
  expect(validateStoreTypeInput(text, t)).toBe(storeType);
});
