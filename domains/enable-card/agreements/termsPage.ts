const STYLE = `
  body { margin: 16px 16px 50px; color: #1f2a2c; font: 15px/1.5 'Circular Book', 'Helvetica Neue', Arial, sans-serif; }
  .title { margin: 0; font-size: 20px; line-height: 1.3; }
  .centered { margin: 20px; text-align: center; }
  .bold { font-weight: bold; }
  .underline { text-decoration: underline; }`;

interface Terms {
  title: string;
  opening: string;
  /** Stands out, centred and in bold. */
  notice: string;
  /** Heading and text. */
  sections: [string, string][];
}

/** Builds a whole page for a web view. The texts may contain HTML. */
export const termsPage = ({ title, opening, notice, sections }: Terms): string => `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}</style>
</head>
<body>
<h1 class="title">${title}</h1>
<p>${opening}</p>
<p class="centered bold">${notice}</p>
${sections
  .map(([heading, text]) => `<p><span class="bold underline">${heading}</span> ${text}</p>`)
  .join('\n')}
</body>
</html>`;
