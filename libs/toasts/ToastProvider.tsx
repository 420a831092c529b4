/*
 * Puts a toast controller and a stack of hosts into context, so that containers, hosts and callers
 * below find the same pair.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { HostsContext } from './HostsContext';
import { HostsStack } from './HostsStack';
import { ToastContext } from './ToastContext';
import { ToastController } from './ToastController';

interface ToastProviderProps {
  children?: ReactNode;
  controller?: ToastController;
}

/** Gives everything below it a toast layer of its own. */
export function ToastProvider({ children, controller: given }: ToastProviderProps) {
  // Another given controller takes over at once, while the hosts below stay registered in the same
  // stack.
  const controller = useMemo(() => given ?? new ToastController(), [given]);
  const [hosts] = useState(() => new HostsStack());
  return (
    <ToastContext value={controller}>
      <HostsContext value={hosts}>{children}</HostsContext>
    </ToastContext>
  );
}
