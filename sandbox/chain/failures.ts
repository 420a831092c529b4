/** Failures carry the JSON that real nodes give for them: amounts are texts in it, nonces are numbers. */
export type Reason = string | Record<string, unknown>;

/** The node refuses the transaction: it never reaches a block, and nothing is paid. */
export class InvalidTransaction extends Error {
  constructor(readonly reason: Reason) {
    super(`Invalid transaction: ${JSON.stringify(reason)}`);
  }
}

/** An action failed: whatever its receipt had done is undone. */
export class ActionFailure extends Error {
  constructor(readonly kind: Reason) {
    super(`Action failed: ${JSON.stringify(kind)}`);
  }
}

/** A call on a contract failed. Nodes write that in one form for transactions and in another for views. */
export class CallFailure extends ActionFailure {
  constructor(
    error: Reason,
    readonly viewText: string,
  ) {
    super({ FunctionCallError: error });
  }
}

export const panic = (message: string) =>
  new CallFailure(
    { ExecutionError: `Smart contract panicked: ${message}` },
    `HostError(GuestPanic { panic_msg: ${JSON.stringify(message)} })`,
  );

export const noContract = (accountId: string) =>
  new CallFailure(
    { CompilationError: { CodeDoesNotExist: { account_id: accountId } } },
    `CompilationError(CodeDoesNotExist { account_id: ${JSON.stringify(accountId)} })`,
  );

export const noMethod = () =>
  new CallFailure({ MethodResolveError: 'MethodNotFound' }, 'MethodResolveError(MethodNotFound)');

export const noGasLeft = () =>
  new CallFailure({ ExecutionError: 'Exceeded the prepaid gas.' }, 'HostError(GasExceeded)');

/** A contract sends away more NEAR than it has. */
export const overdrawn = () =>
  new CallFailure({ ExecutionError: 'Exceeded the account balance.' }, 'HostError(BalanceExceeded)');

export const changeInView = () =>
  new CallFailure(
    { HostError: { ProhibitedInView: { method_name: 'attached_deposit' } } },
    'HostError(ProhibitedInView { method_name: "attached_deposit" })',
  );
