type Answer = () => boolean | undefined;

/** Asked in this order when the customer presses the browser's back button, until one of them returns true. */
const answers: Answer[] = [];
let onChange = () => {};

/** Asks whoever hears the button. Returns false if the app has to go back itself. */
export const answerBack = () => answers.some((answer) => answer());

/** Calls `listener` when somebody begins or stops to hear the button. Every dialog does so as it opens and closes. */
export function watchHearing(listener: () => void) {
  onChange = listener;
}

/** Calls `answer` when the customer presses the browser's back button. If it returns true, the app doesn't go back. */
export function hearBrowserBack(answer: Answer, signal: AbortSignal, place = answers.length) {
  answers.splice(place, 0, answer);
  signal.addEventListener('abort', () => {
    answers.splice(answers.indexOf(answer), 1);
    onChange();
  });
  onChange();
}

/** For a page or dialog over the whole app: the browser's back button calls `close`, and the app beneath stays. */
export function takeBrowserBack(close: () => void, signal: AbortSignal) {
  const take = () => {
    close();
    return true;
  };
  hearBrowserBack(take, signal, 0);
}
