import { escapeText } from '../pictures/svg.ts';

const STYLE = `
  *{box-sizing:border-box}
  @media (max-width:599px){html{scrollbar-width:none}}
  body{margin:0;background:#f4f7f5;color:#1f2a2c;font:16px/1.55 "Avenir Next","Helvetica Neue",Arial,sans-serif}
  header{background:#174a38;color:#fff;padding:18px 24px;font-weight:700;font-size:20px}
  header a{color:inherit;text-decoration:none}
  main{max-width:640px;margin:0 auto;padding:32px 24px 64px}
  h1{font-size:28px;line-height:1.2;margin:0 0 16px}
  h2{font-size:19px;margin:28px 0 6px}
  a{color:#17624a}
  form,.actions{display:grid;gap:12px;margin:24px 0}
  label{display:grid;gap:6px;font-weight:600}
  input{font:inherit;padding:12px;border:1px solid #8a9a94;border-radius:8px}
  button,.button{font:inherit;font-weight:700;min-height:48px;padding:12px 20px;border:2px solid #174a38;border-radius:24px;
    background:#174a38;color:#fff;text-align:center;text-decoration:none;cursor:pointer}
  button.quiet,.button.quiet{background:none;color:#174a38}
  .picture{width:100%;border-radius:16px}
  li{margin:8px 0}`;

/** A plain page that reads well on a phone. `content` is markup. */
export function page(title: string, content: string, owner = 'varbo'): string {
  const name = escapeText(title);
  return `<!doctype html><html lang="en"><head><meta charset="utf-8"><title>${name}</title>
<meta name="viewport" content="width=device-width,initial-scale=1"><style>${STYLE}</style></head>
<body><header>${escapeText(owner)}</header><main><h1>${name}</h1>${content}</main></body></html>`;
}

export const paragraphs = (...texts: string[]): string =>
  texts.map((text) => `<p>${escapeText(text)}</p>`).join('');
