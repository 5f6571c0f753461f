type PathValue = string | number | null | undefined;

/** Fills "{name}" in a request path with one path segment each. A value that would lead to another path is refused. */
export function fillPath(template: string, values: Record<string, PathValue>): string {
  return Object.entries(values).reduce(
    (path, [name, value]) => path.replace(`{${name}}`, () => pathSegment(name, value)),
    template,
  );
}

function pathSegment(name: string, value: PathValue): string {
  const text = String(value ?? '');
  if (text === '' || text === '.' || text === '..') {
    throw new Error(`"${text}" can't stand for {${name}} in a path`);
  }
  return encodeURIComponent(text);
}
