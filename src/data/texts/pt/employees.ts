import type {employees as Texts} from '../es/employees';

export const employees: typeof Texts = {
  tooltip: 'Seu funcionário vai ativar a conta ao entrar com o número de celular.',
  titles: {
    employeesList: 'Funcionários',
    createEmployee: 'Criar funcionário',
    editEmployee: 'Editar funcionário',
    permissionsForRole: 'Permissões de {{role}}',
  },
  permissionRoles: {
    admin: 'Administrador',
    seller: 'Vendedor',
    delivery: 'Entregador',
    cook: 'Cozinheiro',
  },
  permissionRolesRestaurant: {
    admin: 'Administrador',
    seller: 'Atendente',
  },
  status: {
    pending: 'Pendente',
    active: 'Ativo',
  },
  emptyState: {
    title: 'Você não possui funcionários cadastrados',
    content: 'Cadastre-os para que registrem as vendas e despesas do seu negócio.',
  },
  form: {
    nameLabel: 'Nome do funcionário',
    namePlaceholder: 'Digite o nome do seu funcionário',
    phoneLabel: 'Número de celular',
    phoneTooLong: 'Confira o número: parece ter dígitos a mais',
    selectCountry: 'Selecione seu país',
    roleLabel: 'Função',
    rolePlaceholder: 'Selecione uma função',
    inputRequired: 'Este campo é obrigatório',
  },
  actions: {
    edit: 'Editar',
    create: 'Criar funcionário',
    confirm: 'Confirmar',
    delete: 'Excluir funcionário',
    viewPermissions: 'Ver permissões',
    updatePermissions: 'Modificar permissões',
    confirmDelete: 'Sim, excluir',
    cancel: 'Cancelar',
    successCreate: 'Você criou ou atualizou um funcionário. Ele poderá fazer login com seu número de celular',
    errorCreate: 'Desculpe, tivemos problemas com sua solicitação',
    errorPhoneTaken: 'Você já tem um funcionário com este número de celular',
    successDelete: 'Funcionário excluído com sucesso',
  },
  confirmModal: {
    title: 'Confirme os detalhes de seu funcionário',
    subtitle: 'Lembre-se de que seu funcionário deve entrar com o número de celular para fazer parte do seu negócio.',
  },
  deleteModal: {
    title: 'Tem certeza de que deseja excluir {{name}}?',
    subtitle: 'Você ainda poderá ver os movimentos realizados por este funcionário.',
  },
};
