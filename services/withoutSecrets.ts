/** The names of secret fields. "config" and "request" hold an HTTP request, with secrets in its headers and body. */
const SECRET =
  /^(config|request|authorization|user[-_]?agent|ip|pan)$|password|passcode|cvv|(token|secret|e-?mail|emailid|card_?number|_pan)$/i;

/** Logs and events never carry what could open an account or pay, nor an e-mail or IP address. */
export function withoutSecrets(fields: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([name]) => !SECRET.test(name))
      .map(([name, value]) => [name, withoutSecretsInside(value)]),
  );
}

function withoutSecretsInside(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutSecretsInside);
  const isRecord = typeof value === 'object' && value !== null;
  return isRecord ? withoutSecrets(value as Record<string, unknown>) : value;
}
