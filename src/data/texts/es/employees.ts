/**
 * Holds the Spanish texts for listing, creating, editing and deleting employees. Role names come
 * in two sets: seller is "Vendedor" in permissionRoles but "Mesero" in permissionRolesRestaurant.
 * The restaurant set has no delivery or cook, so a lookup of those must go to the general one.
 * permissionsForRole expects a role name that is already translated, so "Mesero" gives "Permisos
 * de Mesero", and deleteModal.title needs the employee's name. successCreate is worded for both
 * creating and updating, so it suits either result. Several texts tell the owner that the employee
 * signs in with the phone number, so they depend on that rule.
 */
export const employees = {
  tooltip: 'Tu empleado activará su cuenta cuando inicie sesión con su número de celular.',
  titles: {
    employeesList: 'Empleados',
    createEmployee: 'Crear empleado',
    editEmployee: 'Editar empleado',
    permissionsForRole: 'Permisos de {{role}}',
  },
  permissionRoles: {
    admin: 'Administrador',
    seller: 'Vendedor',
    delivery: 'Domiciliario',
    cook: 'Cocinero',
  },
  permissionRolesRestaurant: {
    admin: 'Administrador',
    seller: 'Mesero',
  },
  status: {
    pending: 'Pendiente',
    active: 'Activo',
  },
  emptyState: {
    title: 'No tienes empleados creados',
    content: 'Créalos para que registren ventas y gastos de tu negocio.',
  },
  form: {
    nameLabel: 'Nombre del empleado',
    namePlaceholder: 'Ingresa el nombre de tu empleado',
    phoneLabel: 'Número de celular',
    phoneTooLong: 'Revisa el número: parece tener dígitos de más',
    selectCountry: 'Selecciona tu país',
    roleLabel: 'Rol',
    rolePlaceholder: 'Selecciona un rol',
    inputRequired: 'Este campo es obligatorio',
  },
  actions: {
    edit: 'Editar',
    create: 'Crear empleado',
    confirm: 'Confirmar',
    delete: 'Eliminar empleado',
    viewPermissions: 'Ver permisos',
    updatePermissions: 'Modificar permisos',
    confirmDelete: 'Sí, eliminar',
    cancel: 'Cancelar',
    successCreate: 'Creaste o actualizaste un empleado. Podrá iniciar sesión con su número de celular',
    errorCreate: 'Lo siento, tuvimos problemas con tu solicitud',
    errorPhoneTaken: 'Ya tienes un empleado con este número de celular',
    successDelete: 'Eliminaste un empleado con éxito',
  },
  confirmModal: {
    title: 'Confirma los datos de tu empleado',
    subtitle: 'Recuerda que tu empleado debe iniciar sesión con su número de celular para unirse a tu negocio.',
  },
  deleteModal: {
    title: '¿Estás seguro que deseas eliminar a {{name}}?',
    subtitle: 'Aún podrás ver los movimientos realizados por este empleado.',
  },
};
