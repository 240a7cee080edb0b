/** Checks whether `path` starts with `prefix`, in which `:name` stands for any one segment. */
export function matchesPath(path: string, prefix: string): boolean {
  const segments = path.split('/');
  const resolved = prefix.split('/').map((segment, i) => (segment.startsWith(':') && segments[i]) || segment);
  return path.startsWith(resolved.join('/'));
}
