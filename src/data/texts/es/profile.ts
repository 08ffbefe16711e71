/**
 * Spanish texts for the profile form: field labels, validation messages and the outcome of saving.
 * `validations.name` means an empty field and `nameCharacters` a wrong character. First and last
 * name have separate character messages with equal wording, so either can change alone.
 */
export const profile = {
  editProfile: {
    title: 'Editar perfil',
  },
  userProfile: {
    firstName: 'Nombre',
    lastName: 'Apellido',
    documentType: 'Tipo de documento',
    documentTypePlaceholder: 'Selecciona una opción',
    document: 'Número de documento',
    phone: 'Número de celular',
    email: 'Correo electrónico',
    ctaSave: 'Guardar',
    validations: {
      name: 'Este campo es obligatorio',
      nameCharacters: 'Caracteres no válidos. Por favor, ingresa solo letras.',
      lastNameCharacters: 'Caracteres no válidos. Por favor, ingresa solo letras.',
      phone: 'El número de teléfono es requerido',
    },
    alerts: {
      success: 'Tus cambios se han guardado correctamente.',
      error: 'Ocurrió un error al editar tu perfil. Inténtalo nuevamente en un minuto.',
    },
  },
};
