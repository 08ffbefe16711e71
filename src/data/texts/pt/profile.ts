import type {profile as Texts} from '../es/profile';

export const profile: typeof Texts = {
  editProfile: {
    title: 'Editar perfil',
  },
  userProfile: {
    firstName: 'Nome',
    lastName: 'Sobrenome',
    documentType: 'Tipo de documento',
    documentTypePlaceholder: 'Selecione uma opção',
    document: 'Número do documento',
    phone: 'Número de celular',
    email: 'E-mail',
    ctaSave: 'Salvar',
    validations: {
      name: 'O nome é obrigatório',
      nameCharacters: 'Caracteres inválidos. Por favor, digite apenas letras.',
      lastNameCharacters: 'Caracteres inválidos. Por favor, digite apenas letras.',
      phone: 'O número de celular é obrigatório',
    },
    alerts: {
      success: 'Perfil atualizado com sucesso',
      error: 'Erro ao atualizar o perfil',
    },
  },
};
