interface Submit {
  isValid: boolean;
  isLoading: boolean;
  isConnected: boolean;
}

/** Whether the button that saves a sale or an expense has to wait. */
export const isTransactionSubmitDisabled = ({isValid, isLoading, isConnected}: Submit) =>
  !isValid || isLoading || !isConnected;
