import type {contactsV2 as Texts} from '../es/contactsV2';

export const contactsV2: typeof Texts = {
  client: {
    header: 'Clientes',
    ctaButtonAddContact: 'Adicionar cliente',
    contactsTotal: 'Total de clientes',
    aggregates: 'adicionado',
    aggregates_plural: 'adicionados',
    loading: 'Carregando informações...',
    search: {
      title: 'Nenhum resultado encontrado',
      description: 'Tente outra busca ou adicione um novo cliente.',
      cta: 'Adicionar clientes',
    },
    contactForm: {
      phone: 'Número de celular do seu cliente',
      AddHeader: 'Criar cliente',
      EditHeader: 'Editar cliente',
      name: {
        label: 'Nome',
        placeholder: 'Digite o nome do seu cliente',
      },
      document: {
        type: 'Tipo de documento',
        typePlaceholder: 'Selecione uma opção',
        bottomSheetTitle: 'Documento',
        number: 'Número do documento',
        numberPlaceholder: 'Digite apenas números',
      },
      comments: {
        label: 'Comentários',
        placeholder: 'Detalhes importantes sobre o cliente',
      },
      ctas: {
        deleteContact: 'Excluir cliente',
        addContact: 'Criar cliente',
        editContact: 'Salvar alterações',
      },
      validations: {
        name: 'Este campo é obrigatório',
        phone: 'Este campo é obrigatório',
      },
      alerts: {
        addSuccess: 'Cliente criado com sucesso',
        editSuccess: 'Alterações salvas com sucesso',
        deleteSuccess: 'Cliente excluído com sucesso',
        addErrorDuplicate: 'Já existe um cliente ou fornecedor com este nome ou número de telefone',
        addError: 'Erro ao criar o cliente',
        editError: 'Erro ao salvar as alterações do cliente',
      },
    },
    importContactList: {
      add: 'Adicionar',
      added: 'Adicionado',
    },
    contactDetail: {
      gone: 'Este cliente não está mais na sua lista',
      total: 'Total a receber',
      header: 'Detalhes do cliente',
      emptyState: {
        title: 'Este cliente não tem dívidas pendentes.',
      },
      summaryList: {
        total: 'Vendas a receber',
        paymentsNumber: 'Número de pagamentos',
        totalPayments: 'Total pago',
      },
      receivableSales: {
        title: 'Vendas a receber',
        credit: 'A prazo',
      },
      footer: {
        edit: 'Editar',
        delete: 'Excluir',
      },
      deleteBottomSheet: {
        title: 'Tem certeza de que deseja excluir este contato?',
        ctaCancel: 'Cancelar',
        ctaDelete: 'Sim, excluir',
      },
      summaryReminder: {
        pending: 'Pendente',
        netoDebt: 'Dívida total',
        paid: 'Pago',
        pendingPaymentsSingular: 'Você tem um pagamento pendente desde o dia {{date}}.',
        pendingPaymentsPlural: 'Você tem {{paymentsNumber}} pagamentos pendentes desde o dia {{date}}.',
        message:
          'Olá, {{contactName}}!\n\nEsperamos que você esteja tendo um bom dia. Queremos lembrar que você tem um pagamento pendente de \n<bold>{{amount}}</bold> com {{storeName}}.\n\nSabemos como é importante manter suas contas em dia, por isso convidamos você a fazer o pagamento o quanto antes.\n\n<bold>Esta mensagem foi enviada pelo aplicativo Tallimo®</bold>',
        messageTitle: 'Lembrete de pagamento {{storeName}}',
        sendReminder: 'Enviar lembrete',
      },
    },
    addBottomSheet: {
      title: 'Criar ou importar contato',
      addContact: 'Criar contato',
      importContact: 'Importar contato',
    },
  },
  provider: {
    header: 'Fornecedores',
    ctaButtonAddContact: 'Adicionar fornecedor',
    contactsTotal: 'Total de fornecedores',
    aggregates: 'adicionado',
    aggregates_plural: 'adicionados',
    loading: 'Carregando informações...',
    search: {
      title: 'Nenhum resultado encontrado',
      description: 'Tente outra busca ou adicione um novo fornecedor.',
      cta: 'Adicionar fornecedores',
    },
    emptyState: {
      title: 'Você ainda não tem fornecedores',
      description: 'Adicione seus fornecedores para controlar suas dívidas.',
      cta: 'Adicionar fornecedores',
    },
    contactForm: {
      phone: 'Número de celular do seu fornecedor',
      AddHeader: 'Criar fornecedor',
      EditHeader: 'Editar fornecedor',
      name: {
        label: 'Nome',
        placeholder: 'Digite o nome do seu fornecedor',
      },
      document: {
        type: 'Tipo de documento',
        typePlaceholder: 'Selecione uma opção',
        bottomSheetTitle: 'Documento',
        number: 'Número do documento',
        numberPlaceholder: 'Digite apenas números',
      },
      comments: {
        label: 'Comentários',
        placeholder: 'Detalhes importantes sobre o fornecedor',
      },
      ctas: {
        deleteContact: 'Excluir fornecedor',
        addContact: 'Criar fornecedor',
        editContact: 'Salvar alterações',
      },
      validations: {
        name: 'Este campo é obrigatório',
        phone: 'Este campo é obrigatório',
      },
      alerts: {
        addSuccess: 'Fornecedor criado com sucesso',
        editSuccess: 'Alterações salvas com sucesso',
        deleteSuccess: 'Fornecedor excluído com sucesso',
        addErrorDuplicate: 'Já existe um fornecedor ou cliente com este nome ou número de telefone',
        addError: 'Erro ao criar o fornecedor',
        editError: 'Erro ao salvar as alterações do fornecedor',
      },
    },
    importContactList: {
      add: 'Adicionar',
      added: 'Adicionado',
    },
    contactDetail: {
      gone: 'Este fornecedor não está mais na sua lista',
      total: 'Total a pagar',
      header: 'Detalhes do fornecedor',
      emptyState: {
        title: 'Você não tem dívidas pendentes com este fornecedor.',
      },
      summaryList: {
        total: 'Despesas a pagar',
        paymentsNumber: 'Número de pagamentos',
        totalPayments: 'Total pago',
      },
      receivableSales: {
        title: 'Despesas a pagar',
        credit: 'A prazo',
      },
      footer: {
        edit: 'Editar',
        delete: 'Excluir',
      },
      deleteBottomSheet: {
        title: 'Tem certeza de que deseja excluir este contato?',
        ctaCancel: 'Cancelar',
        ctaDelete: 'Sim, excluir',
      },
    },
    addBottomSheet: {
      title: 'Criar ou importar contato',
      addContact: 'Criar contato',
      importContact: 'Importar contato',
    },
  },
  requestPermissions: {
    title: 'Solicitação de permissões',
    subtitle: 'Para o bom funcionamento do módulo de contatos, permita o acesso aos contatos do seu dispositivo.',
    ctaButtonText: 'Solicitar permissões',
    permissionBlockedText:
      'Parece que você recusou e bloqueou o acesso aos contatos do seu dispositivo. Habilite as permissões nas configurações do dispositivo.',
  },
};
