interface SocketComponentProps {
  hook: (isAppFocused: boolean) => void;
  isAppFocused: boolean;
}

/** Lets a handler that is a plain hook live as a child of its own. */
export function SocketComponent({ hook, isAppFocused }: SocketComponentProps) {
  hook(isAppFocused);
  return null;
}
