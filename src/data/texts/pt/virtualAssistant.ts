import type {virtualAssistant as Texts} from '../es/virtualAssistant';

export const virtualAssistant: typeof Texts = {
  title: 'Plano de negócios',
};
