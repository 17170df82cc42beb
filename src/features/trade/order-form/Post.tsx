interface PostProps {
  checked: boolean;
  togglePost: () => void;
}
/** Under construction. */
export function Post(_: PostProps) {
  return null;
}
