import type {writes as Texts} from '../es/writes';

export const writes: typeof Texts = {
  firstVersion: 'Já estava salvo',
  changesMissing: 'Ficou a primeira versão, sem as suas últimas alterações.',
  doneAfterAll: 'Sua última tentativa deu certo',
  lookFirst: 'Confira antes de fazer de novo.',
};
