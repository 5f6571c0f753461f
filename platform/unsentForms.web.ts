// A browser sends a form of a single field when Enter is pressed in it, which loads the app anew. Only a dialog's form
// stays in the page: it closes the dialog.
window.addEventListener('submit', (event) => {
  if ((event.target as HTMLFormElement).method !== 'dialog') event.preventDefault();
});

export {};
