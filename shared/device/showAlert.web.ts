export function showAlert(title: string): void {
  window.alert(title);
}
