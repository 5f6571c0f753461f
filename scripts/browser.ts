// The packaged browser looks for its fonts there, wherever else a machine keeps what is temporary.
process.env.TMPDIR = '/tmp';
// With this set, the packaged browser also brings the system libraries that a bare machine lacks.
process.env.AWS_EXECUTION_ENV ??= 'AWS_Lambda_nodejs24.x';
const { default: chromium } = await import('@sparticuz/chromium');

/** How the packaged browser starts. Its own arguments imitate a graphics card, which takes most of the processor. */
export const launchOptions = {
  executablePath: await chromium.executablePath(),
  // People's browsers show scroll bars.
  ignoreDefaultArgs: ['--hide-scrollbars'],
  args: [
    '--headless=old',
    '--no-sandbox',
    '--disable-gpu',
    '--disable-dev-shm-usage',
    '--font-render-hinting=none',
  ],
};
