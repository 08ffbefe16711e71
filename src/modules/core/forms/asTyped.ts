/** For `setValue` of a form: the value counts as if the user had typed it into its field. */
export const AS_TYPED = {shouldDirty: true, shouldValidate: true};
